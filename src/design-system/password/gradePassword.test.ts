/*
 * Holds the scores in place at their bounds, where a small change to the points shows first.
 */
import { gradePassword } from './gradePassword';

// `abcde12345` has ten different characters at 5 points and one class beyond the first at 10, so
// 60 points, the most that still score 1.
it.each([
  ['nothing', '', -1],
  ['six different letters, on the bound', 'abcdef', 1],
  ['five of them', 'abcde', 0],
  ['two classes on the upper bound', 'abcde12345', 1],
  ['sixteen letters on the bound', 'abcdefghijklmnop', 2],
  ['seventeen', 'abcdefghijklmnopq', 3],
  ['all classes', 'abCD12#$', 2],
  ['one letter again and again', 'aaaaaaaaaa', 0],
  ['an underscore, which belongs to no class', '_', 0],
] as const)('grades %s', (_name, password, score) => {
  expect(gradePassword(password).passwordScore).toBe(score);
});

it('counts letters of other scripts as special characters', () => {
  expect(gradePassword('é_').checkList).toEqual({
    minimumChars: false,
    digits: false,
    lower: false,
    upper: false,
    specialChar: true,
  });
});
