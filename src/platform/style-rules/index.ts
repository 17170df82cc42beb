import { UnistylesRuntime } from 'react-native-unistyles';
import type { WriteRulesSingly } from './contract';

/** A property of a style, on its way to the page. */
interface Declaration {
  className: string;
  mediaQuery?: string;
}

/** What the style library has written into the page. */
interface PageStyles {
  /** By media query, class and property. */
  mainMap: Map<string, Map<string, Map<string, unknown>>>;
  styleTag: HTMLStyleElement;
  set(declaration: Declaration): void;
  /** Writes everything, after each style that comes or goes. */
  recreate(): void;
}

/** The page keeps the rules of styles that have gone until so many have come or gone. */
const CHANGES_TO_CLEAN_UP = 1000;

/**
 * The library writes all rules of the page anew for each one that comes or goes. A screen brings a
 * hundred, which took a quarter of the time of opening it, and as much of closing it. Here each rule is
 * written once.
 */
export const writeRulesSingly: WriteRulesSingly = () => {
  const { services } = UnistylesRuntime as unknown as {
    services?: { registry: { css: PageStyles } };
  };
  const css = services?.registry.css;
  if (!css?.styleTag) return;
  const { set, recreate: writeAll } = css;
  const changed = new Map<string, Declaration>();
  let changes = 0;

  css.set = (declaration) => {
    set(declaration);
    changed.set(declaration.className, declaration);
  };
  css.recreate = () => {
    changes++;
    const isPlain = [...changed.values()].every(
      ({ className, mediaQuery }) => /^\w+$/.test(className) && !mediaQuery,
    );
    if (isPlain && changes < CHANGES_TO_CLEAN_UP) {
      for (const className of changed.keys()) addRule(css, className);
    } else {
      changes = 0;
      writeAll();
    }
    changed.clear();
  };
  writeAll();
};

function addRule({ mainMap, styleTag }: PageStyles, className: string) {
  const { sheet } = styleTag;
  const declarations = [...(mainMap.get('')?.get(className) ?? [])]
    .filter(([, value]) => value !== undefined)
    .map(([property, value]) => `${hyphenate(property)}:${value}`);
  sheet?.insertRule(`.${className}{${declarations.join(';')}}`, sheet.cssRules.length);
}

const hyphenate = (property: string) =>
  property.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
