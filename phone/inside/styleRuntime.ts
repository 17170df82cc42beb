/*
 * Turns the style sheets of the script into plain styles for one fixed window size. `configure`
 * fills the themes and breakpoints and picks the first theme, and it has to run before a sheet
 * that is a function of the theme is created. `create` then resolves each style through `parse`,
 * which picks variants and the values for the current breakpoint. Themes, breakpoints and the
 * theme's name are shared by all the objects made here.
 */
import type { Any, Fields } from '../any';
import type { Facts } from './phone';

type Source = Fields | ((theme: Any, runtime: Any) => Fields);

/** What of the style library is C++ on phones: themes, breakpoints and variants. */
export function makeStyleRuntime({ width, height, scale, insets }: Facts) {
  const themes: Record<string, Any> = {};
  const breakpoints: Record<string, number> = {};
  let themeName = '';

  const widthOf = (name: string) => breakpoints[name] ?? 0;
  // The widest breakpoint that still fits. With a width of 400 and `{ sm: 0, md: 300, lg: 800 }`,
  // `lg` is filtered out and `pop` takes `md`. If none fits, the name is empty.
  const fitting = (names: string[]) =>
    names
      .filter((name) => widthOf(name) <= width)
      .sort((a, b) => widthOf(a) - widthOf(b))
      .pop() ?? '';
  const window = {
    screen: { width, height },
    insets: { ...insets, ime: 0 },
    pixelRatio: scale,
    fontScale: 1,
    colorScheme: 'dark',
    rtl: false,
    isPortrait: true,
    isLandscape: false,
    hasAdaptiveThemes: false,
    statusBar: { width, height: insets.top },
    navigationBar: { width, height: insets.bottom },
  };
  const runtime = () => ({
    ...window,
    themeName,
    breakpoint: fitting(Object.keys(breakpoints)),
  });

  /** A value may be given for each breakpoint. */
  function ofWindow(value: Any) {
    const names = value && typeof value === 'object' ? Object.keys(value) : [];
    // An object counts as a choice only if every key is a breakpoint, so `{ width: 0, height: 2 }`
    // stays whole as long as no breakpoints bear those names.
    const isForBreakpoints = names.length > 0 && names.every((name) => name in breakpoints);
    return isForBreakpoints ? value[fitting(names)] : value;
  }
  function parse(style: Fields, chosen: Fields): Fields {
    const { variants = {}, compoundVariants = [], _web, ...plain } = style;
    // Compared as strings, since a choice may be `true` where the key of a variant is `'true'`.
    const isChosen = ([name, value]: [string, Any]) => String(chosen[name]) === String(value);
    const parts = [
      ...Object.entries<Fields>(variants).map(
        ([name, options]) => options[String(chosen[name])] ?? options.default,
      ),
      ...compoundVariants
        .filter(({ styles: _styles, ...wanted }: Fields) => Object.entries(wanted).every(isChosen))
        .map(({ styles }: Fields) => styles),
    ];
    const own = Object.entries(plain).map(([name, value]) => [name, ofWindow(value)]);
    // Later parts win: plain values first, then variants in their order, then compound variants.
    // Each part is parsed too, as it may hold breakpoint values of its own.
    return Object.assign(
      Object.fromEntries(own),
      ...(parts as Fields[]).filter(Boolean).map((part) => parse(part, chosen)),
    );
  }
  function makeSheet(source: Source, chosen: Fields): Fields {
    if (typeof source === 'function' && !themeName) {
      throw new Error('A style sheet was made before a theme was chosen');
    }
    const styles = typeof source === 'function' ? source(themes[themeName], runtime()) : source;
    const sheet = Object.entries<Any>(styles).map(([name, style]) => [
      name,
      typeof style === 'function'
        ? (...args: Any[]) => parse(style(...args), chosen)
        : parse(style, chosen),
    ]);
    // `defineProperty` keeps `useVariants` out of the enumerable keys, so spreading a sheet copies
    // just its styles. It builds a new sheet from the source and leaves this one as it was.
    return Object.defineProperty(Object.fromEntries(sheet), 'useVariants', {
      value: (variants: Fields) => makeSheet(source, variants),
    });
  }

  return {
    UnistylesStyleSheet: () => ({
      hairlineWidth: 1 / scale,
      init() {},
      addChangeListener: () => () => {},
      create: (source: Source) => makeSheet(source, {}),
      configure(config: Fields) {
        Object.assign(themes, config.themes);
        Object.assign(breakpoints, config.breakpoints);
        themeName = config.settings.initialTheme;
        if (!themes[themeName]) throw new Error(`There is no theme ${themeName}`);
      },
    }),
    UnistylesRuntime: () => ({
      ...window,
      // A getter, because `setTheme` may change the name after this object was made.
      get themeName() {
        return themeName;
      },
      get miniRuntime() {
        return runtime();
      },
      getTheme: (name = themeName) => themes[name],
      setTheme(name: string) {
        themeName = name;
      },
      createHybridStatusBar: () => ({}),
      createHybridNavigationBar: () => ({}),
    }),
    UnistylesShadowRegistry: () => ({
      link() {},
      unlink() {},
      suspend() {},
      flush() {},
      setScopedTheme() {},
      getScopedTheme() {},
    }),
  };
}
