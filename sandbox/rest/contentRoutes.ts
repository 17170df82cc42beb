/*
 * Serves the promotional content of the client: banners, alerts, stories and the fee offer. Most
 * of it is constant, with dates placed around the opening of the world. What differs by user is
 * the story progress, kept in a map on the user, and the waived fees read from the account. The
 * update request writes that map and the progress request merges it into the fixed stories.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { FEE_OFFER } from '../world/fees';
import { Refusal } from '../world/refusal';
import { DAY_MS, isoTime } from '../world/times';
import { flag, readBody, reply, type Topic, type UserEnv } from './topic';

/**
 * The show_when values cover the three cases 'both', 'logout' and 'login'. The whole list is sent
 * to everybody, so choosing by sign-in state is left to the client.
 */
const BANNERS = [
  {
    id: 1,
    image_url: 'welcome.jpg',
    analytics_tag: 'Welcome offer',
    redirect_url: '/referral-program?code=',
    open_in_new_tab: false,
    meta_data: {
      platforms: ['android'],
      show_when: 'both',
      is_dynamic: false,
      is_redirect_relative: true,
      rl_query_parameter: ['code'],
    },
  },
  {
    id: 2,
    image_url: 'sign-up.jpg',
    analytics_tag: 'Sign-up offer',
    redirect_url: '/offers',
    open_in_new_tab: false,
    meta_data: {
      platforms: ['android'],
      show_when: 'logout',
      is_dynamic: false,
      is_redirect_relative: true,
      rl_query_parameter: [],
    },
  },
  {
    id: 3,
    image_url: 'fee-holiday.jpg',
    analytics_tag: 'Fee holiday',
    redirect_url: '/fees',
    open_in_new_tab: false,
    meta_data: {
      platforms: ['android'],
      show_when: 'login',
      is_dynamic: true,
      is_redirect_relative: true,
      rl_query_parameter: [],
    },
  },
];

/**
 * A client may leave out completed; it then counts as false, which does not undo an earlier
 * completion.
 */
const progressBody = z.object({
  story_id: z.number().int(),
  last_viewed_slide_id: z.number().int(),
  completed: flag.default(false),
});

/** Banners, alerts, stories and fee offers. */
export function contentRoutes({ world, forUser, forAnybody }: Topic) {
  return new Hono<UserEnv>()
    .get('/v2/banners', forAnybody, (c) => c.json({ banners: BANNERS }))
    .get('/v2/bell_alerts', forUser, (c) =>
      reply(c, [
        {
          start_date: isoTime(world.openedAt - DAY_MS),
          end_date: isoTime(world.openedAt + 5 * DAY_MS),
        },
        // Begun before the demo user registered.
        { start_date: '2024-04-20T00:00:00Z', end_date: isoTime(world.openedAt + 6 * DAY_MS) },
      ]),
    )
    .get('/v2/stories/user_progress', forUser, (c) => {
      const { stories } = c.get('user');
      // Picture and page links are built on the address the request came in on, so they work under
      // whatever host and port the server is reached.
      const origin = new URL(c.req.url).origin;
      // Stories the user has not opened have no entry in the map: they show completed as false and
      // the last slide as null.
      const rows = STORIES.map(({ id, title, caption, slides }) => ({
        story_id: id,
        title,
        caption,
        start_time: isoTime(world.openedAt - 3 * DAY_MS),
        end_time: isoTime(world.openedAt + 4 * DAY_MS),
        completed: stories.get(id)?.completed ?? false,
        last_viewed_slide_id: stories.get(id)?.slide ?? null,
        cta_label: 'Trade now',
        cta_logo_url: `${origin}/pictures/mark.png`,
        cta_url: `${origin}/app/trade`,
        slides: slides.map((slide) => ({
          slide_id: slide,
          image_url: `${origin}/pictures/story-${slide}.jpg`,
          duration: 6,
        })),
      }));
      // Completed stories come first. The sort is stable, so within each group the order of
      // STORIES remains. It sorts rows in place, which is harmless because map has just created
      // that array.
      return reply(
        c,
        rows.sort((a, b) => Number(b.completed) - Number(a.completed)),
      );
    })
    .post('/v2/stories/update_user_progress', forUser, async (c) => {
      const body = await readBody(c, progressBody);
      // Checked before writing, so the user's map holds progress only for stories that exist.
      if (!STORIES.some(({ id }) => id === body.story_id)) {
        throw new Refusal('story_not_found', undefined, 404);
      }
      const { stories } = c.get('user');
      // Completion sticks: after slide 113 with completed true, a second look at slide 111 with
      // false stores slide 111 and still true.
      const completed = body.completed || (stories.get(body.story_id)?.completed ?? false);
      stories.set(body.story_id, { slide: body.last_viewed_slide_id, completed });
      return reply(c, {
        story_id: body.story_id,
        last_viewed_slide_id: body.last_viewed_slide_id,
      });
    })
    .get('/v2/offers', (c) =>
      reply(c, [
        {
          offer_type: FEE_OFFER.type,
          meta_data: { max_tc_claimable_threshold: FEE_OFFER.mostWaived },
        },
      ]),
    )
    .get('/v2/offers/applied', forUser, (c) =>
      reply(c, [
        {
          offer: { offer_type: FEE_OFFER.type },
          meta_data: { claimed_amount: c.get('account').waivedFees },
        },
      ]),
    );
}

/**
 * Declared below its users, which works because the handlers read it only when a request arrives,
 * after the module has loaded.
 */
const STORIES = [
  { id: 11, title: 'Week ahead', caption: 'Research', slides: [111, 112, 113] },
  { id: 12, title: 'Options basics', caption: 'Learn', slides: [121, 122] },
];
