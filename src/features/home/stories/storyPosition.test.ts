/*
 * Checks where the viewer opens, where the list ends and what counts as read. Lists are built with
 * slide ids running on from 1 across stories, so an expected place can be worked out by counting.
 */
import type { Story } from '@/data/api/content/stories';
import { getViewedSlidesAndStories, positionAfter, startPosition } from './storyPosition';

const DONE = true;
const OPEN = false;

/** Slides are numbered on through the whole list, from 1. */
function listOf(...stories: [completed: boolean, slides: number, lastViewedId?: number][]) {
  let id = 0;
  return stories.map(
    ([completed, slides, last_viewed_slide_id = null], index): Story => ({
      completed,
      end_time: '',
      last_viewed_slide_id,
      slides: Array.from({ length: slides }, () => ({ image_url: '', slide_id: ++id })),
      start_time: '',
      story_id: 10 + index,
    }),
  );
}
const place = (currentStoryIndex: number, currentSlideIndex: number) => ({
  currentSlideIndex,
  currentStoryIndex,
});

const ALL_READ = listOf([DONE, 3], [DONE, 2]);

// Each row holds a name, the stories, the stored place and the expected place, both as [story,
// slide]. In the second row the ids are 1 to 3 and 4 to 6; the first id above 5 is 6, at index 2
// of story 1.
it.each([
  ['at the first unread story', listOf([DONE, 3], [OPEN, 3]), [0, 1], [1, 0]],
  ['after the last slide read', listOf([DONE, 3], [OPEN, 3, 5]), [0, 1], [1, 2]],
  ['on the last slide, when only the end is missing', listOf([OPEN, 3, 3]), [0, 0], [0, 2]],
  ['after a slide that is no longer there', listOf([OPEN, 3, 99]), [0, 0], [0, 2]],
  ['one slide on, when all is read', ALL_READ, [0, 1], [0, 2]],
  ['with the next story after a last slide', ALL_READ, [0, 2], [1, 0]],
  ['from the start after the last slide of all', ALL_READ, [1, 1], [0, 0]],
  ['from the start, when the list got shorter', ALL_READ, [4, 0], [0, 0]],
  ['with the next story, when the story got shorter', ALL_READ, [0, 7], [1, 0]],
  [
    'by the stored place in a list out of order',
    listOf([OPEN, 2], [DONE, 2], [DONE, 2], [DONE, 2]),
    [1, 0],
    [1, 1],
  ],
  ['nowhere special without stories', [], [3, 3], [0, 0]],
] as const)('opens %s', (_name, stories, [story, slide], expected) => {
  // For the list out of order, the search by halves tests indexes 1, 2 and 3, finds them completed
  // and never sees the unread story at 0. The stored place [1, 0] then leads to [1, 1].
  expect(startPosition(stories, place(story, slide))).toEqual(place(expected[0], expected[1]));
});

it('ends after the last slide of all', () => {
  expect(positionAfter(ALL_READ, place(1, 1))).toBeUndefined();
});

it('takes as read what the exchange says', () => {
  // The slides are 1–2, 3–5, 6–7 and 8–9. The third story has no last slide and is left out. The
  // fourth names slide 99, which it lacks, so it counts as viewed but adds no slides.
  const stories = listOf([DONE, 2, 2], [OPEN, 3, 4], [OPEN, 2], [OPEN, 2, 99]);
  expect(getViewedSlidesAndStories(stories)).toEqual({
    viewedSlidesArray: ['1', '2', '3', '4'],
    viewedStoriesArray: ['10', '11', '13'],
  });
});
