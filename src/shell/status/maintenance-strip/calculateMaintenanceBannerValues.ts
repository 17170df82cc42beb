import { TIME_MS } from '@/config/constants/dates';
import { MAIN_STACK } from '@/config/names/routeNames';

interface StripRule {
  /** The strip shows from this long before the start. */
  STRIP_START_TIME_IN_HOURS: number;
  /** The user may close it until this long before the start. */
  CLOSABLE_UNTIL_IN_MINUTES: number;
}
type ScreenRules = Readonly<Record<string, StripRule>>;

const NEVER_CLOSABLE = Number.POSITIVE_INFINITY;

const rule = (hours: number, minutes: number): StripRule => ({
  STRIP_START_TIME_IN_HOURS: hours,
  CLOSABLE_UNTIL_IN_MINUTES: minutes,
});

/** By length of the maintenance, then login, then screen. Without a row there is no strip. */
const RULES = {
  LESS_THAN_1_HOUR: {
    AUTHENTICATED: {
      [MAIN_STACK.TRADE]: rule(12, NEVER_CLOSABLE),
      [MAIN_STACK.MARKETS]: rule(12, 15),
      [MAIN_STACK.HOME]: rule(12, 15),
    },
    UNAUTHENTICATED: {},
  },
  BETWEEN_1_TO_4_HOURS: {
    AUTHENTICATED: {
      [MAIN_STACK.TRADE]: rule(24, NEVER_CLOSABLE),
      [MAIN_STACK.MARKETS]: rule(24, 30),
      [MAIN_STACK.HOME]: rule(24, 30),
    },
    UNAUTHENTICATED: {},
  },
  MORE_THAN_4_HOURS: {
    AUTHENTICATED: {
      [MAIN_STACK.TRADE]: rule(48, NEVER_CLOSABLE),
      [MAIN_STACK.MARKETS]: rule(72, 30),
      [MAIN_STACK.HOME]: rule(72, 30),
    },
    UNAUTHENTICATED: {
      [MAIN_STACK.TRADE]: rule(24, NEVER_CLOSABLE),
      [MAIN_STACK.MARKETS]: rule(24, 30),
      [MAIN_STACK.HOME]: rule(24, 30),
    },
  },
} as const satisfies Record<string, Record<'AUTHENTICATED' | 'UNAUTHENTICATED', ScreenRules>>;

/** What a maintenance without an announced end counts as. */
const OPEN_ENDED_MS = 59 * TIME_MS.MINUTE;
/** The close button goes this long before a closed strip would come back. */
const CLOSE_BUTTON_MARGIN_IN_MINUTES = 5;

interface BannerInputs {
  startTimeInMillis: number | null;
  finishTimeInMillis: number | null;
  screenName?: string;
  isAuthenticated: boolean;
  /** When the user closed the strip. */
  bannerClosedTime?: number | null;
}

interface BannerValues {
  isClosable: boolean;
  shouldShowBanner: boolean;
  /** Negative once it is over, as is the other one. Both are absent when no time brings the strip. */
  timeLeftToShowBannerInMillis?: number;
  timeLeftToPreventClosingBannerInMillis?: number;
}

const HIDDEN: BannerValues = { isClosable: true, shouldShowBanner: false };

/** Whether a strip announces the maintenance on a screen now, and when that changes. */
export function calculateMaintenanceBannerValues({
  startTimeInMillis: start,
  finishTimeInMillis: finish,
  screenName = '',
  isAuthenticated,
  bannerClosedTime,
}: BannerInputs): BannerValues {
  const now = Date.now();
  if (!start) return HIDDEN;
  if (finish && finish - now < TIME_MS.SECOND) return HIDDEN;

  const length = finish === null ? OPEN_ENDED_MS : finish - start;
  const rules: ScreenRules =
    RULES[lengthKey(length)][isAuthenticated ? 'AUTHENTICATED' : 'UNAUTHENTICATED'];
  const screenRule = rules[screenName];
  if (!screenRule) return HIDDEN;

  const { STRIP_START_TIME_IN_HOURS, CLOSABLE_UNTIL_IN_MINUTES } = screenRule;
  const timeUntil = (minutesBeforeStart: number) =>
    start - minutesBeforeStart * TIME_MS.MINUTE - now;

  if (bannerClosedTime) {
    const timeToReturn = timeUntil(CLOSABLE_UNTIL_IN_MINUTES);
    return {
      isClosable: timeToReturn > 0,
      shouldShowBanner: timeToReturn <= 0,
      timeLeftToShowBannerInMillis: timeToReturn,
      timeLeftToPreventClosingBannerInMillis: timeToReturn,
    };
  }
  const timeToShow = timeUntil(STRIP_START_TIME_IN_HOURS * 60);
  const timeToStay = timeUntil(CLOSABLE_UNTIL_IN_MINUTES + CLOSE_BUTTON_MARGIN_IN_MINUTES);
  return {
    isClosable: timeToStay > 0,
    shouldShowBanner: timeToShow <= 0,
    timeLeftToShowBannerInMillis: timeToShow,
    timeLeftToPreventClosingBannerInMillis: timeToStay,
  };
}

function lengthKey(length: number): keyof typeof RULES {
  if (length < TIME_MS.HOUR) return 'LESS_THAN_1_HOUR';
  return length <= 4 * TIME_MS.HOUR ? 'BETWEEN_1_TO_4_HOURS' : 'MORE_THAN_4_HOURS';
}
