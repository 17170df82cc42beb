/** A colour as themes write it. In a browser, style sheets get references to the theme's colours. */
const COLOR = /^(rgb|#|var\()/;

type ColorStyles = Record<string, { color: string }>;

/** One text style for each colour of the tree, named by its path. */
export function getAllColors(tree: object, prefix = ''): ColorStyles {
  const styles: ColorStyles = {};
  for (const [name, value] of Object.entries(tree)) {
    const path = prefix ? `${prefix}.${name}` : name;
    if (typeof value === 'string') {
      if (COLOR.test(value)) styles[path] = { color: value };
    } else if (typeof value === 'object' && value !== null) {
      Object.assign(styles, getAllColors(value, path));
    }
  }
  return styles;
}

const stylesOfTree = new WeakMap<object, ColorStyles>();

/** The style of one colour, absent when the path names none. */
export function colorStyle(tree: object, path: string): { color: string } | undefined {
  let styles = stylesOfTree.get(tree);
  if (!styles) {
    styles = getAllColors(tree);
    stylesOfTree.set(tree, styles);
  }
  return styles[path];
}
