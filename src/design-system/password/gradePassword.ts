/** The rules of a good password. Only the length is asked for. */
const RULES = {
  minimumChars: (password: string) => password.length >= 6,
  digits: (password: string) => /[0-9]/.test(password),
  lower: (password: string) => /[a-z]/.test(password),
  upper: (password: string) => /[A-Z]/.test(password),
  // Letters of other scripts count as well, the underscore does not.
  specialChar: (password: string) => /[^A-Za-z0-9_]/.test(password),
};
export type PasswordCheckList = Record<keyof typeof RULES, boolean>;

/** From weak to strong; -1 while there is no password. */
export type PasswordScore = -1 | 0 | 1 | 2 | 3;

const CHARACTER_POINTS = 5;
const CLASS_POINTS = 10;

export function gradePassword(password: string) {
  const checkList = Object.fromEntries(
    Object.entries(RULES).map(([name, isKept]) => [name, isKept(password)]),
  ) as PasswordCheckList;
  return { checkList, passwordScore: scoreOf(password, checkList) };
}

function scoreOf(
  password: string,
  { minimumChars: _, ...classes }: PasswordCheckList,
): PasswordScore {
  if (!password) return -1;
  const points = Math.trunc(
    pointsForVariety(password) + (Object.values(classes).filter(Boolean).length - 1) * CLASS_POINTS,
  );
  if (points < 30) return 0;
  if (points <= 60) return 1;
  return points <= 80 ? 2 : 3;
}

/** A character is worth less each time it comes again. */
function pointsForVariety(password: string): number {
  const counts = new Map<string, number>();
  let points = 0;
  for (const character of password) {
    const count = (counts.get(character) ?? 0) + 1;
    counts.set(character, count);
    points += CHARACTER_POINTS / count;
  }
  return points;
}
