/** Whether a letter is missing, extra or wrong, or two neighbours have changed places. */
export function isOneSlip(typed: string, meant: string): boolean {
  const shorter = Math.min(typed.length, meant.length);
  let start = 0;
  while (start < shorter && typed[start] === meant[start]) start++;
  let end = 0;
  while (end < shorter - start && typed.at(-1 - end) === meant.at(-1 - end)) end++;

  const wrong = typed.slice(start, typed.length - end);
  const right = meant.slice(start, meant.length - end);
  if (wrong.length < 2 && right.length < 2) return wrong !== right;
  return wrong.length === 2 && right === `${wrong[1]}${wrong[0]}`;
}
