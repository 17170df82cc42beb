import { sandboxOrigin } from '@/config/environment/servers';

/**
 * Which family of controls the client's address asks for with `?gallery=buttons`. All of them are
 * the empty text, and absent means that the client itself is wanted. Only sandbox builds listen.
 */
export const askedFamily = (): string | undefined =>
  sandboxOrigin
    ? (new URLSearchParams(globalThis.location?.search).get('gallery') ?? undefined)
    : undefined;
