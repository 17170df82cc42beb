/**
 * Builds and updates page elements without a framework. Both el and fill pass their children
 * through nodes, which flattens nested lists and drops the empty values, so callers can write
 * conditions and mapped arrays in place. Drawings go through svg instead, which takes ready nodes
 * and plain attributes.
 */
type Child = Node | string | number | false | null | undefined | readonly Child[];

/**
 * Derives "onclick" from "click" and so on, which gives each handler the event type that belongs
 * to its name.
 */
type Handlers = {
  [Name in keyof GlobalEventHandlersEventMap as `on${Name}`]?: (
    event: GlobalEventHandlersEventMap[Name],
  ) => void;
};

type Attributes = Handlers & {
  class?: string;
  /** Names the element for tests and tools. */
  testId?: string;
  [attribute: string]: unknown;
};

/** Makes an element. Texts stay texts, whatever they hold. */
export function el<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  attributes: Attributes = {},
  ...children: Child[]
): HTMLElementTagNameMap[Tag] {
  const element = document.createElement(tag);
  for (const [name, value] of Object.entries(attributes)) {
    // False leaves an attribute out, while true further down writes it with an empty value, as
    // HTML expects for "required".
    if (value === undefined || value === false) continue;
    if (name === 'testId') element.dataset.testid = String(value);
    else if (typeof value === 'function') {
      // Cuts off "on": "onsubmit" listens to "submit".
      element.addEventListener(name.slice(2), value as EventListener);
    } else element.setAttribute(name, value === true ? '' : String(value));
  }
  element.append(...nodes(children));
  return element;
}

export function fill(element: Element, ...children: Child[]): void {
  element.replaceChildren(...nodes(children));
}

/** Writes a text only when it differs, because most ticks repeat what is already shown. */
export function write(element: Element, text: string, className?: string): void {
  if (element.textContent !== text) element.textContent = text;
  if (className !== undefined && element.className !== className) element.className = className;
}

/** A drawing on a grid of 24 by 24 points. */
export function icon(path: string, kind: 'line' | 'solid' = 'line'): SVGSVGElement {
  return svg(
    'svg',
    { viewBox: '0 0 24 24', class: `icon ${kind}`, 'aria-hidden': 'true' },
    svg('path', { d: path }),
  );
}

export function svg<Tag extends keyof SVGElementTagNameMap>(
  tag: Tag,
  attributes: Record<string, string | number>,
  ...children: Node[]
): SVGElementTagNameMap[Tag] {
  // Without the SVG namespace the browser would make unknown HTML elements that draw nothing.
  const element = document.createElementNS('http://www.w3.org/2000/svg', tag);
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, String(value));
  element.append(...children);
  return element;
}

function nodes(children: readonly Child[]): (Node | string)[] {
  return children.flatMap((child): (Node | string)[] => {
    // Zero is not dropped; it becomes the text "0".
    if (child === false || child === null || child === undefined) return [];
    if (typeof child === 'string' || typeof child === 'number') return [String(child)];
    return child instanceof Node ? [child] : nodes(child);
  });
}
