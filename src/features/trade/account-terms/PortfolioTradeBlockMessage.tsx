interface PortfolioTradeBlockMessageProps {
  contractType: string | undefined;
  productId: number;
}
/** Under construction. */
export function PortfolioTradeBlockMessage(_: PortfolioTradeBlockMessageProps) {
  return null;
}
