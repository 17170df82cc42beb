/**
 * Proposes a better spelling for the domain of an address. The caller's known domains are tried
 * whole first; failing that, the parts before and after the first dot are matched separately
 * against the two lists here. `closest` picks the nearest candidate, measured by `sift3Distance`.
 */
const SECOND_LEVEL = ['yahoo', 'hotmail', 'mail', 'live', 'outlook'];
const TOP_LEVEL =
  'co.in com com.au com.tw ca co.nz co.uk de fr it ru net org edu gov jp nl kr se eu ie co.il us at be dk hk es gr ch no cz in net.au info biz mil co.jp sg hu uk'.split(
    ' ',
  );

/**
 * Inclusive: "gmial.com" is exactly 2 away from "gmail.com" and still matches.
 */
const MOST_DIFFERENT = 2;

/** The address with its domain spelled right; nothing when no likely spelling is known. */
export function suggestEmail(typed: string, knownDomains: readonly string[]): string | undefined {
  const email = typed.trim().toLowerCase();
  const at = email.lastIndexOf('@');
  const name = email.slice(0, at);
  const domain = email.slice(at + 1);
  // Below 1 covers both a missing "@" and an empty name in front of it.
  if (at < 1 || !domain) return undefined;

  const dot = domain.indexOf('.');
  const second = domain.slice(0, Math.max(0, dot));
  const top = domain.slice(dot + 1);
  // Must precede the distance check: "mail.com" is only 1.5 away from "gmail.com" and would be
  // changed if that is a known domain.
  if (SECOND_LEVEL.includes(second) && TOP_LEVEL.includes(top)) return undefined;

  const known = closest(domain, knownDomains);
  if (known !== undefined) return known === domain ? undefined : `${name}@${known}`;
  // Without a dot there is no second level, and `top` holds the whole domain.
  if (!second) return undefined;

  // A part with no close match stays as typed. "yahooo.com" becomes "yahoo.com" here when no known
  // domain was near enough.
  const likely = `${closest(second, SECOND_LEVEL) ?? second}.${closest(top, TOP_LEVEL) ?? top}`;
  return likely === domain ? undefined : `${name}@${likely}`;
}

function closest(text: string, candidates: readonly string[]): string | undefined {
  let best: string | undefined;
  let least = Number.POSITIVE_INFINITY;
  if (!text) return undefined;
  for (const candidate of candidates) {
    const distance = candidate === text ? 0 : sift3Distance(text, candidate);
    // On a tie the earlier candidate stays, so the order of a list matters.
    if (distance >= least) continue;
    best = candidate;
    least = distance;
  }
  return least <= MOST_DIFFERENT ? best : undefined;
}

const LOOK_AHEAD = 5;

/**
 * Sift3: walks both texts side by side, re-aligning them within a few characters after a difference.
 * Half the sum of the lengths less what agrees.
 */
function sift3Distance(a: string, b: string): number {
  let common = 0;
  let skippedA = 0;
  let skippedB = 0;
  for (let i = 0; i + skippedA < a.length && i + skippedB < b.length; i++) {
    if (a[i + skippedA] === b[i + skippedB]) {
      common++;
      continue;
    }
    // Offsets count from `i`, not from the previous offsets, so both are dropped before looking
    // for a new alignment.
    skippedA = 0;
    skippedB = 0;
    for (let ahead = 0; ahead < LOOK_AHEAD; ahead++) {
      if (i + ahead < a.length && a[i + ahead] === b[i]) {
        skippedA = ahead;
        break;
      }
      if (i + ahead < b.length && a[i] === b[i + ahead]) {
        skippedB = ahead;
        break;
      }
    }
  }
  return (a.length + b.length) / 2 - common;
}
