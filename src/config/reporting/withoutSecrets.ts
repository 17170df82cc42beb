const SECRET_FIELD = /(?:mfa_code|otp|password|token)$/i;
const HIDDEN = '[hidden]';

/** Headers of requests, and parts of addresses that the crash service lists by themselves. */
const LEFT_OUT = new Set([
  'authorization',
  'cookie',
  'cookies',
  'http.fragment',
  'http.query',
  'query_string',
  'set-cookie',
]);

/** The crash service looks at fewer levels than this. */
const MOST_LEVELS = 12;

/** Of whole addresses and of bare paths. */
const QUERY_OF_ADDRESS = /((?:^|[\s"'(]|:\/)\/[^\s?#"'<>]*)[?#][^\s"'<>]*/g;
/**
 * Inside a text: "access_token=1", or a field of a JSON record, whose value ends at the quote that
 * is escaped like its first one. The record may be cut off, or stand in the text of another.
 */
const NAMED_SECRET =
  /((?:authorization|mfa_code|otp|password|token)(?:=|\\*"\s*:\s*))(?:(\\*)"(?:(?!(?<!\\)\2").)*(?:\2")?|[^\s"&;,}\]]+)/gi;

/**
 * A copy that may leave the phone: secret fields are blanked at any depth, login headers and
 * cookies are left out, and addresses lose their query, which can carry a token or an e-mail
 * address.
 */
export function withoutSecrets<T>(value: T): T {
  return cleanCopy(value, MOST_LEVELS, new Map()) as T;
}

function cleanCopy(value: unknown, levels: number, copies: Map<object, unknown>): unknown {
  if (typeof value === 'string') {
    return value.replace(QUERY_OF_ADDRESS, '$1').replace(NAMED_SECRET, `$1${HIDDEN}`);
  }
  if (typeof value !== 'object' || value === null) return value;
  if (levels === 0) return '[more]';
  if (copies.has(value)) return copies.get(value);

  if ('toJSON' in value && typeof value.toJSON === 'function') {
    return cleanCopy(value.toJSON(), levels - 1, copies);
  }
  if (Array.isArray(value)) {
    const list: unknown[] = [];
    copies.set(value, list);
    for (const item of value) list.push(cleanCopy(item, levels - 1, copies));
    return list;
  }

  const record: Record<string, unknown> = {};
  copies.set(value, record);
  for (const [name, field] of fieldsOf(value)) {
    if (LEFT_OUT.has(name.toLowerCase())) continue;
    if (SECRET_FIELD.test(name)) record[name] = HIDDEN;
    else if (name === 'url' && typeof field === 'string') record[name] = field.split(/[?#]/)[0];
    else record[name] = cleanCopy(field, levels - 1, copies);
  }
  return record;
}

/** Name, message and stack of an error are there without being listed. */
function fieldsOf(value: object): [string, unknown][] {
  const own = Object.entries(value);
  if (!(value instanceof Error)) return own;
  return [['name', value.name], ['message', value.message], ['stack', value.stack], ...own];
}
