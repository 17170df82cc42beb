import Big from 'big.js';
import type { I18nFormatModule } from 'i18next';
import type { TextBundle, TextCatalogue } from './bundle';

type Values = Readonly<Record<string, unknown>>;

/** The part of the library's format plug-ins that finds and fills texts. */
type TextLookup = I18nFormatModule & {
  addLookupKeys(keys: string[], key: string, language: string, ns: string, values: Values): void;
  getResource(language: string, ns: string, key: string): string | undefined;
  parse(text: string, values: Values): string;
};

const NAMESPACE_END = ':';
const NAME_END = '.';
const PLACEHOLDER = /\{\{(.+?)\}\}/g;

/**
 * Finds texts by own names only and fills their placeholders with the values as they are. The
 * library's plural forms, nested texts and value formats don't apply: keys and values may come from
 * the server, and the catalogue marks plurals with "_plural" or with "_one" and "_other".
 */
export const catalogueLookup = (catalogue: TextCatalogue): TextLookup => ({
  type: 'i18nFormat',

  // The library tries the last key first.
  addLookupKeys(keys, key, _language, _ns, { count }) {
    if (typeof count !== 'number') return;
    if (count === 1) keys.push(`${key}_one`);
    else keys.push(`${key}_other`, `${key}_plural`);
  },

  getResource(language, ns, key) {
    const path = pathOf(key);
    const namespace = path === key ? ns : key.slice(0, -path.length - 1);
    let found: unknown = ownMember(ownMember(catalogue, language), namespace);
    for (const name of path.split(NAME_END)) found = ownMember(found, name);
    return typeof found === 'string' ? found : undefined;
  },

  parse: (text, values) =>
    text.replace(PLACEHOLDER, (placeholder, inner: string) => {
      const name = inner.trim();
      return Object.hasOwn(values, name) ? textOf(values[name]) : placeholder;
    }),
});

/** The key without its namespace. */
export function pathOf(key: string) {
  return key.slice(key.indexOf(NAMESPACE_END) + 1);
}

function ownMember(tree: unknown, name: string): unknown {
  return isTree(tree) && Object.hasOwn(tree, name) ? tree[name] : undefined;
}

function isTree(value: unknown): value is TextBundle {
  return typeof value === 'object' && value !== null;
}

function textOf(value: unknown) {
  const text = String(value ?? '');
  return typeof value === 'number' && text.includes('e') ? new Big(value).toFixed() : text;
}
