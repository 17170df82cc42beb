import { useLayoutEffect, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';
import { getComputedOrderbookData } from '@/calculations/order-book/orderBook';
import { SIDE, type Side } from '@/config/constants/trading';
import { usePublicMarketStore } from '../publicMarketStore';
import { type LevelTerms, type LevelTexts, levelTexts } from './levelTexts';

/** The nearest to the price first. */
export type BookRows = StoreApi<readonly LevelTexts[]>;

interface BookSide {
  side: Side;
  /** Levels are gathered in steps of this price. */
  step: string;
  rowCount: number;
  terms: LevelTerms;
}

/**
 * The rows of one side. The book changes ten times a second, so it passes by the components: each
 * text on the screen asks for itself and draws only its own changes.
 */
export function useBookRows({ side, step, rowCount, terms }: BookSide): BookRows {
  const [rows] = useState(() => createStore<readonly LevelTexts[]>(() => []));
  const { contractType, contractValue, quotingAssetMinPrecision, tickSize } = terms;
  useLayoutEffect(() => {
    function update() {
      const { buyLevels, sellLevels } = usePublicMarketStore.getState();
      const isSellSide = side === SIDE.SELL;
      const levels = getComputedOrderbookData({
        newBook: isSellSide ? sellLevels : buyLevels,
        selectedPriceClubbingValue: step,
        side,
        tickSize,
      });
      const nearestFirst = isSellSide ? levels.reverse() : levels;
      const contract = { contractType, contractValue, quotingAssetMinPrecision, tickSize };
      rows.setState(
        nearestFirst.slice(0, rowCount).map((level) => levelTexts(level, side, contract)),
        true,
      );
    }
    update();
    return usePublicMarketStore.subscribe(update);
  }, [rows, side, step, rowCount, contractType, contractValue, quotingAssetMinPrecision, tickSize]);
  return rows;
}

/** One value of the row at this place; absent where the book has no such row. */
export const useRowValue = <Key extends keyof LevelTexts>(
  rows: BookRows,
  place: number,
  key: Key,
): LevelTexts[Key] | undefined => useStore(rows, (all) => all[place]?.[key]);
