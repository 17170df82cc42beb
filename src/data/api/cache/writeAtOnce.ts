/**
 * For every write that acts on money. While the client counts as offline, the cache would hold a
 * write and send it later, when the price is another one: these try at once and fail at once.
 */
export const WRITE_AT_ONCE = { networkMode: 'always' } as const;
