import { useCallback } from 'react';
import { ContractCard } from '@/features/markets/ContractCard';
import type { MarketItemProps } from './MarketList';

interface MarketItemCardProps extends MarketItemProps {
  /** Below the name, where the row itself has nothing to tell. */
  description?: string;
}

/** A row that opens its contract in the web application. */
export function MarketItemCard({ item, gotoTradesTab, description }: MarketItemCardProps) {
  const { symbol, contract_unit_currency: unitCurrency = '', contract_type: contractType } = item;
  const open = useCallback(
    () => gotoTradesTab(symbol, unitCurrency, contractType),
    [gotoTradesTab, symbol, unitCurrency, contractType],
  );
  return (
    <ContractCard
      leftColumn={description === undefined ? item.leftColumn : { ...item.leftColumn, description }}
      centerColumn={item.centerColumn}
      rightColumn={item.rightColumn}
      showNewTag={item.showNewTag}
      onPress={open}
    />
  );
}
