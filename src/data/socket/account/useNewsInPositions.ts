import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useProductsRedactedQuery } from '@/data/api/products/useProductsRedactedQuery';
import { productsSelector } from '@/data/api/products/useProductsSelector';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { usePrivateChannelsStore } from './positionsAndOrdersStore';

/** Positions tell, and mostly nothing else does, that other records of the account are out of date. */
export function useNewsInPositions(marginMode: string | null) {
  useModeChangedElsewhere(marginMode);
  useContractsListedUnseen();
}

function useModeChangedElsewhere(marginMode: string | null) {
  const queryClient = useQueryClient();
  const otherMode = usePrivateChannelsStore(
    ({ positions }) =>
      positions.find(({ margin_mode }) => margin_mode && margin_mode !== marginMode)?.margin_mode,
  );
  useEffect(() => {
    if (marginMode && otherMode) markProfilesStale(queryClient);
  }, [marginMode, otherMode, queryClient]);
}

/** While the app was out of sight, or without the feed. A position counts nothing until its contract is known. */
function useContractsListedUnseen() {
  const { isSuccess, refetch } = useProductsRedactedQuery({ enabled: false });
  const unknown = usePrivateChannelsStore(({ positions }) =>
    positions
      .map(({ product_id }) => product_id)
      .filter((id) => !productsSelector.getProductById(id))
      .join(),
  );
  useEffect(() => {
    if (isSuccess && unknown) void refetch();
  }, [isSuccess, unknown, refetch]);
}
