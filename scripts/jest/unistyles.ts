import { createElement, type ElementType, useSyncExternalStore } from 'react';

/**
 * Stands in for the styling runtime, which lives in native code. Unlike its own mock this one picks
 * variants and switches themes. A style that is read after the render, as in a function given to
 * `Pressable`, has the variants of the component that was drawn last.
 */

type Style = Record<string, unknown>;
type Variants = Record<string, unknown>;
type Sheet = Record<string, Style | ((...args: unknown[]) => Style)>;
type Theme = object;

let themes: Record<string, Theme> = {};
let themeName = '';
const listeners = new Set<() => void>();

function activeTheme(): Theme {
  // Tests of single components do not start with the client's first import.
  if (!themeName) require('@/design-system/theme/unistyles');
  return themes[themeName] ?? {};
}

const frame = { width: 0, height: 0 };
const runtime = {
  get themeName() {
    activeTheme();
    return themeName;
  },
  getTheme: (name?: string) => (name ? themes[name] : activeTheme()),
  setTheme(name: string) {
    activeTheme();
    if (!themes[name]) throw new Error(`No theme is named "${name}".`);
    themeName = name;
    for (const listener of listeners) listener();
  },
  insets: { top: 0, left: 0, right: 0, bottom: 0, ime: 0 },
  screen: { width: 360, height: 800 },
  statusBar: { ...frame, setHidden() {}, setStyle() {} },
  navigationBar: { ...frame, setHidden() {} },
  isPortrait: true,
  isLandscape: false,
  pixelRatio: 1,
  fontScale: 1,
  rtl: false,
  hasAdaptiveThemes: false,
  setRootViewBackgroundColor() {},
};

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
const useThemeName = () => useSyncExternalStore(subscribe, () => runtime.themeName);

function withVariants({ variants, compoundVariants, ...style }: Style, chosen: Variants): Style {
  const rows = Object.entries((variants ?? {}) as Record<string, Record<string, Style>>);
  for (const [name, row] of rows) {
    Object.assign(style, row[String(chosen[name])] ?? row.default);
  }
  for (const { styles, ...conditions } of (compoundVariants ?? []) as Variants[]) {
    const isMet = Object.entries(conditions).every(
      ([name, value]) => String(chosen[name]) === String(value),
    );
    if (isMet) Object.assign(style, styles);
  }
  return style;
}

function create(source: Sheet | ((theme: Theme, rt: typeof runtime) => Sheet)) {
  let chosen: Variants = {};
  const sheetOf = () => (typeof source === 'function' ? source(activeTheme(), runtime) : source);

  const styles = {
    useVariants(variants: Variants) {
      useThemeName();
      chosen = variants;
    },
  };
  for (const name of Object.keys(sheetOf())) {
    Object.defineProperty(styles, name, {
      enumerable: true,
      get() {
        const style = sheetOf()[name];
        return typeof style === 'function'
          ? (...args: unknown[]) => withVariants(style(...args), chosen)
          : withVariants(style ?? {}, chosen);
      },
    });
  }
  return styles;
}

const fill = { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0 };

export const StyleSheet = {
  create,
  configure(config: { themes: typeof themes; settings: { initialTheme: string } }) {
    themes = config.themes;
    themeName = config.settings.initialTheme;
  },
  absoluteFill: fill,
  absoluteFillObject: fill,
  hairlineWidth: 1,
  compose: (...styles: unknown[]) => styles,
  flatten: (...styles: unknown[]): Style =>
    Object.assign({}, ...styles.flat(Number.POSITIVE_INFINITY)),
  addChangeListener: subscribe,
};

export const UnistylesRuntime = runtime;

export function useUnistyles() {
  useThemeName();
  return { theme: activeTheme(), rt: runtime };
}

export const withUnistyles =
  (Component: ElementType, mapper?: (theme: Theme, rt: typeof runtime) => object) =>
  (props: object) => {
    const { theme, rt } = useUnistyles();
    return createElement(Component, { ...mapper?.(theme, rt), ...props });
  };
