import { sandboxOrigin } from '@/config/environment/servers';

/** What happens on the local exchange must not reach the project's accounts at outside services. */
export const outsideKey = (key: string) => (sandboxOrigin ? '' : key);
