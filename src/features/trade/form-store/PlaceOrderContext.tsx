import { createContext, type PropsWithChildren, useContext, useState } from 'react';
import { useStoreWithEqualityFn } from 'zustand/traditional';
import {
  createPlaceOrderStore,
  type PlaceOrderFields,
  type PlaceOrderStore,
} from './placeOrderStore';

export type PlaceOrderStoreApi = ReturnType<typeof createPlaceOrderStore>;

const PlaceOrderContext = createContext<PlaceOrderStoreApi | undefined>(undefined);

/** Holds one order form. Only what the first render gives counts as its start. */
export function PlaceOrderProvider({
  children,
  ...start
}: PropsWithChildren<Partial<PlaceOrderFields>>) {
  const [store] = useState(() => createPlaceOrderStore(start));
  return <PlaceOrderContext value={store}>{children}</PlaceOrderContext>;
}

/** The form itself, for handlers that need its state at the moment of a press. */
export function usePlaceOrderStore(): PlaceOrderStoreApi {
  const store = useContext(PlaceOrderContext);
  if (!store) throw new Error('Missing PlaceOrderContext.Provider in the tree');
  return store;
}

export const usePlaceOrderContext = <Value,>(
  selector: (form: PlaceOrderStore) => Value,
  isEqual?: (a: Value, b: Value) => boolean,
): Value => useStoreWithEqualityFn(usePlaceOrderStore(), selector, isEqual);
