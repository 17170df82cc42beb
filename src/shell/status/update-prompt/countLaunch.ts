import { STORAGE_KEYS } from '@/config/names/storageKeys';
import { log } from '@/config/reporting/log';
import { getItemFromStorage, setItemToStorage } from '@/config/storage/keyValueStorage';

const { APP_LAUNCH_COUNT, APP_UPDATE_PROMPT_IGNORE_TIMES } = STORAGE_KEYS;

/** So many launches with an update at hand pass before the next one prompts for it. */
const LAUNCHES_BETWEEN_PROMPTS = 5;
const MOST_PROMPTS = 3;

/** Counts a launch that found an update. True when this one must prompt for it. */
export function countLaunch(): boolean {
  const launches = readCount(APP_LAUNCH_COUNT);
  const prompts = readCount(APP_UPDATE_PROMPT_IGNORE_TIMES);
  log.info('appLaunchCount', launches);
  log.info('appUpdatePromptIgnoreTimes', prompts);

  const isDue = launches >= LAUNCHES_BETWEEN_PROMPTS && prompts < MOST_PROMPTS;
  if (isDue) {
    setItemToStorage(APP_LAUNCH_COUNT, 0);
    setItemToStorage(APP_UPDATE_PROMPT_IGNORE_TIMES, String(prompts + 1));
  } else {
    setItemToStorage(APP_LAUNCH_COUNT, String(launches + 1));
  }
  return isDue;
}

/** The user has gone to the store: from now on all prompts are to come again. */
export function updateTaken() {
  setItemToStorage(APP_UPDATE_PROMPT_IGNORE_TIMES, 0);
}

/** Counts are stored as texts. */
const readCount = (key: string) => Number(getItemFromStorage<number | string>(key, '')) || 0;
