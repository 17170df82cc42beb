/*
 * Stands in for the Fabric UI manager: the script builds nodes through `nativeFabricUIManager`,
 * and `completeRoot` makes a set of them the current tree of a root. After each such commit, new
 * views get their first events and pages of vanished web views are closed. The returned functions
 * work on the current trees: they look up the topmost view by name, send it touches, text or other
 * events through `dispatch`, or print what is in front. Events reach the script through the
 * handler that it registered, and then the listeners added with `listen`.
 */
import type { Any, Fields, Work } from '../any';
import { isOfOtherKind, type NativeHalf, shortly } from './phone';

interface Node {
  tag: number;
  view: string;
  props: Fields;
  handle?: Any;
  children: Node[];
}

const CORE_VIEWS = [
  'View',
  'Text',
  'RawText',
  'VirtualText',
  'ImageView',
  'TextInlineImage',
  'ScrollView',
  'AndroidHorizontalScrollView',
  'AndroidTextInput',
];
const shortName = (view: string) => view.replace(/^RCT/, '');
const isText = ({ view }: Node) => view === 'RCTText';
/**
 * Joins the raw texts below a node in order, so a text with the parts “Hello ” and “Ann” reads
 * “Hello Ann”.
 */
const textOf = ({ view, props, children }: Node): string =>
  view === 'RCTRawText' ? props.text : children.map(textOf).join('');

/**
 * The view tree that the script builds, and a finger and an eye for it. There is no layout: every view
 * is as large as the window.
 */
export function installViews(half: NativeHalf) {
  const { host, guarded, later } = half;
  const { table, width, height, insets } = half.facts;
  const roots: Record<number, Node[]> = {};
  const pages: Record<number, ReturnType<typeof host.openPage>> = {};
  /** Of pagers that have left their first tab. */
  const openedTabs: Record<number, number> = {};
  const eventListeners = new Set<(tag: number, event: string, payload: object) => void>();
  let handleEvent: Work = () => {};
  let priority = 0;

  // ---- Nodes: scripts hold an empty object, behind which the node stands -----------------------------
  const wrap = (node: Node) => {
    // Parents link to nodes and not to wrappers, so several wrappers may stand for one node.
    const wrapper = {};
    host.nativeState.set(wrapper, node);
    return wrapper;
  };
  const nodeOf = (wrapper: object): Node => host.nativeState.get(wrapper);
  // Makes a new node and leaves the old one alone, since the tree on the screen may still hold it.
  // Tag and handle carry over, and null as `newProps` changes no prop.
  function changed(wrapper: object, newProps: Fields | null, children: object[]) {
    const node = nodeOf(wrapper);
    checkProps(node.view, newProps);
    return wrap({ ...node, props: { ...node.props, ...newProps }, children: children.map(nodeOf) });
  }

  const specOf = (view: string) => table.views[view] ?? table.views[shortName(view)];
  const hasView = (view: string) =>
    Boolean(specOf(view)) ||
    CORE_VIEWS.includes(shortName(view)) ||
    view.startsWith('ViewManagerAdapter_');

  /** Generated Java casts a prop to the type of its spec, and the app ends where it is another. */
  function checkProps(view: string, props: Fields | null) {
    for (const [name, value] of Object.entries(props ?? {})) {
      if (value === null || value === undefined) continue;
      // A kind `stringenum?` is checked as `string`. A prop or view without a spec gives an empty
      // kind, which `isOfOtherKind` lets pass.
      const kind = specOf(view)?.[name]?.replace(/\?+$/, '').replace('stringenum', 'string') ?? '';
      if (isOfOtherKind(value, kind)) {
        half.fail(`View ${view}: "${name}" is ${shortly(value)}, its spec says ${kind}`);
      }
    }
  }

  const frame = () => [0, 0, width, height];
  const measuring = {
    measure: (_node: Any, done: Work) => done(0, 0, width, height, 0, 0),
    measureInWindow: (_node: Any, done: Work) => done(...frame()),
    measureLayout: (_node: Any, _relative: Any, _fail: Work, done: Work) => done(...frame()),
    getBoundingClientRect: frame,
    compareDocumentPosition: () => 0,
  };

  const engine: Any = globalThis;
  engine.nativeFabricUIManager = {
    ...measuring,
    createNode(tag: number, view: string, _rootTag: number, props: Fields, handle: Any) {
      if (!hasView(view)) half.fail(`The app has no view ${view}`);
      checkProps(view, props);
      return wrap({ tag, view, props: { ...props }, handle, children: [] });
    },
    cloneNode: (node: object) => wrap({ ...nodeOf(node) }),
    cloneNodeWithNewChildren: (node: object, children: object[] = []) =>
      changed(node, null, children),
    // `changed` expects wrappers as children, but the node's own are nodes already. So it gets an
    // empty list, and the children are put back afterwards.
    cloneNodeWithNewProps: (node: object, props: Fields) =>
      wrap({ ...nodeOf(changed(node, props, [])), children: nodeOf(node).children }),
    // The props come last and the children may be left out. `pop` runs before `rest[0]` is read,
    // so with props alone `rest` is empty by then and the children become an empty list.
    cloneNodeWithNewChildrenAndProps: (node: object, ...rest: Any[]) =>
      changed(node, rest.pop(), rest[0] ?? []),
    createChildSet: () => [],
    appendChild(parent: object, child: object) {
      nodeOf(parent).children.push(nodeOf(child));
      return parent;
    },
    appendChildToSet: (set: object[], child: object) => void set.push(child),
    completeRoot(rootTag: number, set: object[]) {
      // Replaces the whole tree of this root. The greeting waits for `later`, so that no event
      // reaches the script in the middle of its commit.
      roots[rootTag] = set.map(nodeOf);
      later(greetNewViews);
    },
    registerEventHandler(handler: Work) {
      handleEvent = handler;
    },
    setIsJSResponder() {},
    findNodeAtPoint: (node: object, _x: number, _y: number, done: Work) =>
      done(nodeOf(node).handle),
    getRelativeLayoutMetrics: () => ({ left: 0, top: 0, width, height }),
    dispatchCommand(node: object, name: string, args: Any[]) {
      const { view, tag } = nodeOf(node);
      host.log('command', `${view}.${name}(${shortly(args)})`);
      if (view === 'RNCWebView') tellPage(tag, name, args[0]);
      if (view === 'RNCViewPager' && name.startsWith('setPage')) openTab(nodeOf(node), args[0]);
    },
    // Changes the node in place, so the props show at once and later clones take them along.
    setNativeProps: (node: object, props: Fields) => void Object.assign(nodeOf(node).props, props),
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation: (_config: Any, done: Work) => done(),
    findShadowNodeByTag_DEPRECATED(tag: number) {
      const node = find((other) => other.tag === tag);
      return node ? wrap(node) : null;
    },
    unstable_getCurrentEventPriority: () => priority,
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
  };
  engine.__nativeComponentRegistry__hasComponent = hasView;
  const noEvents = { bubblingEventTypes: {}, directEventTypes: {} };
  engine.RN$LegacyInterop_UIManager_getConstants = () => ({});
  engine.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => noEvents;
  engine.RN$LegacyInterop_UIManager_getConstantsForViewManager = (view: string) =>
    hasView(view) ? { ...noEvents, Constants: {}, Commands: {}, NativeProps: {} } : null;

  // ---- Events --------------------------------------------------------------------------------------
  function dispatch(node: Node, type: string, payload: Fields = {}, eventPriority = 0) {
    // While the handler runs, the script can ask for this through
    // `unstable_getCurrentEventPriority`. Touches and typing pass 1, the discrete priority.
    priority = eventPriority;
    guarded(handleEvent)(node.handle, type, { ...payload, target: node.tag });
    priority = 0;
    // Listeners get the name as the script's props spell it: `topLayout` becomes `onLayout`.
    for (const listener of eventListeners) listener(node.tag, type.replace(/^top/, 'on'), payload);
  }

  /** New views hear of their place, and web views open their page. It goes with its view. */
  const greeted = new Set<number>();
  const layout = { x: 0, y: 0, width, height };
  function greetNewViews() {
    // Starts with the tags of all open pages. The walk strikes off those whose view is still
    // there, and the pages left over are closed.
    const lostPages = new Set(Object.keys(pages).map(Number));
    // `find` serves as a walk here: the test returns false each time, so the search goes on
    // through every node.
    find((node) => {
      lostPages.delete(node.tag);
      // Clones keep their tag, so a view that is merely rendered again is not greeted twice.
      if (greeted.has(node.tag)) return false;
      greeted.add(node.tag);
      if (node.props.onLayout) dispatch(node, 'topLayout', { layout });
      if (node.view === 'RNCSafeAreaProvider') {
        dispatch(node, 'topInsetsChange', { insets, frame: layout });
      }
      if (node.view === 'RNCWebView') openPage(node);
      return false;
    });
    for (const tag of lostPages) {
      pages[tag]?.close();
      delete pages[tag];
    }
  }

  function openTab(pager: Node, position: number) {
    // Noted at once, so that `tree` and `topmost` show the new tab before the script hears of it.
    openedTabs[pager.tag] = position;
    later(() => dispatch(pager, 'topPageSelected', { position }));
  }

  function openPage({ tag, props }: Node) {
    const { uri, html, baseUrl } = props.newSource ?? props.source ?? {};
    if (!uri && !html) return;
    const scriptBefore = props.injectedJavaScriptBeforeContentLoaded ?? '';
    pages[tag] = host.openPage(uri ?? baseUrl, html, scriptBefore, (type: string, json: string) => {
      // Looked up anew for each event, as a commit may have replaced the node since the page
      // opened. If the view is gone, the event is dropped.
      const node = find((other) => other.tag === tag);
      if (node) dispatch(node, type, JSON.parse(json));
      // Runs after the script has heard that loading finished, and with the props that the view
      // had when its page was opened.
      if (type === 'topLoadingFinish') pages[tag]?.run(props.injectedJavaScript ?? '');
    });
  }

  function tellPage(tag: number, command: string, script: string) {
    const page = pages[tag];
    if (command === 'injectJavaScript') page?.run(script);
    if (command === 'goBack') page?.goBack();
    if (command === 'clearHistory') page?.clearHistory();
  }

  // ---- Looking and touching --------------------------------------------------------------------------
  const allNodes = () => Object.values(roots).flat();
  // Depth first, a parent before its children, covered screens included. The search stops at the
  // first node that passes.
  function find(test: (node: Node) => boolean, nodes = allNodes()): Node | undefined {
    for (const node of nodes) {
      const found = test(node) ? node : find(test, node.children);
      if (found) return found;
    }
    return undefined;
  }

  /** A tab that is not open lies behind the others, where no finger reaches it. */
  const isClosedTab = ({ props }: Node) => props.pointerEvents === 'none' && props.zIndex < 0;
  /** Leaves out the screens that another one covers: nobody sees or touches them. */
  function uncovered({ view, tag, props, children }: Node) {
    // Of a stack, the last screen lies on top.
    if (view === 'RNSScreenStack') return children.slice(-1);
    if (view === 'RNCViewPager') {
      // A tab opened by command goes before the initial one. With `initialPage` 1 and no command
      // yet, the slice from 1 to 2 gives the second child; a position past the end gives none.
      const opened = openedTabs[tag] ?? props.initialPage ?? 0;
      return children.slice(opened, opened + 1);
    }
    return children.filter((node) => !isClosedTab(node));
  }

  /** The view in front that has this testID, shows this text or is of this kind, as `tree` names it. */
  function topmost(name: string, nodes = allNodes()): Node | undefined {
    // Later siblings lie over earlier ones, hence the reversed order, on a copy because `reverse`
    // works in place. Children are tried before their parent, so the innermost match wins.
    for (const node of [...nodes].reverse()) {
      const found = topmost(name, uncovered(node));
      if (found) return found;
      // A text answers to its whole content and not to a part of it; another view answers to its
      // kind without `RCT`. Both answer to their testID.
      const names = [node.props.testID, isText(node) ? textOf(node) : shortName(node.view)];
      if (names.includes(name)) return node;
    }
    return undefined;
  }
  const onTopmost =
    (act: (node: Node, ...args: Any[]) => void) =>
    (name: string, ...args: Any[]) => {
      // Searched at the time of the call. The caller gets false if nothing in front has the name,
      // and nothing is sent then.
      const node = topmost(name);
      if (node) act(node, ...args);
      return Boolean(node);
    };

  let lastSpot = 0;
  const finger = {
    /** Without a layout each view has a spot of its own, unless the finger stays where it was. */
    press: onTopmost((node, isAtLastSpot = false) => {
      // A view with tag 12 is touched at a `pageY` of 1200. With `isAtLastSpot` the next press
      // stays at 1200, even if another view is in front by then.
      if (!isAtLastSpot) lastSpot = node.tag * 100;
      const touch = {
        ...{ identifier: 0, target: node.tag, timestamp: host.now() },
        ...{ pageX: 10, pageY: lastSpot, locationX: 10, locationY: 10 },
      };
      // The end follows 60 ms later and goes to the node found at the start, whatever the tree has
      // become. Its `touches` is empty, as no finger is left on the screen, while `changedTouches`
      // still names the one that was lifted.
      dispatch(node, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] }, 1);
      later(
        () => dispatch(node, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] }, 1),
        60,
      );
    }),
    type: onTopmost((node, text: string) => {
      // Focus comes first, as when a user taps the field. The text then arrives whole in a single
      // change, not letter by letter.
      dispatch(node, 'topFocus', {}, 1);
      dispatch(node, 'topChange', { text, eventCount: 1 }, 1);
    }),
    /** Any other event of a native view, as in `topScroll`. */
    event: onTopmost((node, type: string, json: string) => dispatch(node, type, JSON.parse(json))),
  };

  /** Texts and everything that has a name, on the screen in front. */
  function tree(): string {
    const lines: string[] = [];
    // Views without a name add neither a line nor depth. A plain `View` around a `View` with
    // testID `box` that holds the text “Hi” prints `View box` and, two spaces further in, “Hi”.
    (function print(nodes: Node[], depth: number) {
      for (const node of nodes) {
        const { view, props } = node;
        if (view.startsWith('RNSVG')) continue;
        const line = isText(node)
          ? `“${textOf(node)}”`
          : `${shortName(view)} ${props.testID ?? ''}`.trim();
        const isNamed = line !== 'View';
        if (isNamed) lines.push('  '.repeat(depth) + line);
        // The line already holds the text of everything below.
        if (isText(node)) continue;
        print(uncovered(node), isNamed ? depth + 1 : depth);
      }
    })(allNodes(), 0);
    return lines.join('\n');
  }

  return {
    ...finger,
    tree,
    has: (name: string) => Boolean(topmost(name)),
    // Gives the string `null` if no view has the name. `stringify` leaves out props that are
    // functions.
    propsOf: (name: string) => JSON.stringify(topmost(name)?.props ?? null),
    measuring,
    makeRoot: () => wrap({ tag: 11, view: 'RootView', props: {}, children: [] }),
    listen: (listener: (tag: number, event: string, payload: object) => void) =>
      void eventListeners.add(listener),
  };
}

export type Views = ReturnType<typeof installViews>;
