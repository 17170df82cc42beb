const VERSION = /^(\d+)\.(\d+)\.(\d+)(-[\w.-]+)?(\+[\w.-]+)?$/;

/** Compares two versions such as "1.9.0" and "1.10.0". Throws for a text that is none. */
export function isOlderVersion(version: string, latest: string): boolean {
  const own = parse(version);
  const other = parse(latest);
  const differing = own.numbers.findIndex((number, index) => number !== other.numbers[index]);
  if (differing >= 0) return Number(own.numbers[differing]) < Number(other.numbers[differing]);
  // A store offers finished versions only, and "2.0.0-beta" comes before "2.0.0".
  return own.isPreview && !other.isPreview;
}

function parse(version: string) {
  const match = VERSION.exec(version);
  if (!match) throw new Error(`"${version}" is no version.`);
  return { numbers: match.slice(1, 4).map(Number), isPreview: match[4] !== undefined };
}
