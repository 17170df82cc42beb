/*
 * Loads the promotions open to everybody and those the user takes part in, the latter only with a
 * login. Both replies pass a row check before they are cached. On reading, a lookup by offer type
 * is added beside the original list.
 */
import { keyBy } from 'es-toolkit/array/keyBy';
import type { Numeric } from '@/calculations/numeric';
import { OFFERS_API } from '@/config/environment/restPaths';
import { CACHE_KEYS } from '@/config/query-keys/cacheKeys';
import type { Reply } from '../requests/reply';
import { useApiQuery } from '../requests/useApiQuery';
import { rowWith, withRows } from '../requests/withRows';

/** A promotion open to everybody. */
export interface Offer {
  offer_type: string;
  meta_data?: { max_tc_claimable_threshold?: Numeric };
}

/** A promotion that the user takes part in. */
export interface AppliedOffer {
  offer: { offer_type: string };
  meta_data?: { claimed_amount?: Numeric };
}

export const useOffersQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.OFFERS],
    request: (http, { signal }) =>
      http.get<Reply<Offer[]>>(OFFERS_API.offers, { signal }).then(withRows(rowWith('offer_type'))),
    select: withOffersByType,
  });

export const useAppliedOffersQuery = () =>
  useApiQuery({
    queryKey: [CACHE_KEYS.OFFERS_APPLIED],
    needsLogin: true,
    request: (http, { signal }) =>
      http
        .get<Reply<AppliedOffer[]>>(OFFERS_API.offersApplied, { signal })
        .then(withRows(rowWith('offer'))),
    select: withAppliedOfferByType,
  });

/**
 * A missing result gives an empty lookup. If two offers share a type, the later one wins.
 */
const withOffersByType = (reply: Reply<Offer[]>) => ({
  ...reply,
  offersByType: keyBy(reply.result ?? [], (offer) => offer.offer_type),
});

/**
 * The type sits one level deeper here, in the nested offer, so rows without an `offer` must be
 * gone before this runs.
 */
const withAppliedOfferByType = (reply: Reply<AppliedOffer[]>) => ({
  ...reply,
  appliedOfferByType: keyBy(reply.result ?? [], (applied) => applied.offer.offer_type),
});
