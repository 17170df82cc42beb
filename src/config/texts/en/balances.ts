/**
 * Supplies the English labels and explanations for account balances, margins and option greeks.
 * Under `statusIndicator`, `title` and `tooltip` have the same four names, so one status name
 * selects both texts and a new status needs an entry in each. In the outer `tooltip`, many names
 * repeat a label above, such as `equity`, while the greeks have an explanation only. Placeholder
 * names differ between similar texts: `delta` and `theta` take `assetSymbol` but `gamma` takes
 * `symbol`, and a value passed under the other name leaves the braces on screen. The percent sign
 * after `feePercentage` belongs to the text, so the value comes without one.
 */
export const balances = {
  accountBalance: 'Account Balance',
  accountValue: 'Account Value',
  addBank: 'Add Bank',
  addFunds: 'Add Funds',
  balances: 'Balances',
  blockedMargin: 'Blocked as Margin',
  conversionRate: 'Conversion Rate: ',
  vantuCash: 'Vantu Cash',
  equity: 'Equity',
  initialMargin: 'Initial Margin',
  maintenanceMargin: 'Maintenance Margin',
  riskAndMargin: 'Risk & Margin',
  tradingCredits: 'Trading Credits',
  transferFunds: 'Transfer Funds',
  unrealizedCashflow: 'Unrealized Cashflow',
  withdraw: 'Withdraw',
  withdrawableBalance: 'Withdrawable Balance',
  degradedPerformanceModeMessage:
    'Balances, position & orders are updating periodically, Market data is real time.',
  statusIndicator: {
    title: {
      healthy: 'Healthy',
      liquidationRisk: 'Liquidation Risk',
      reduceOnly: 'Reduce Only',
      underLiquidation: 'Under Liquidation',
    },
    tooltip: {
      healthy: 'Your account is currently sufficiently margined.',
      liquidationRisk:
        'Your account is at risk of being liquidated. Please consider topping-up account balance or reducing risk to avoid getting liquidated.',
      reduceOnly:
        'You do not have sufficient balance to meet the Initial Margin requirement for open positions & orders. You can only place those orders that reduce the risk of your portfolio.',
      underLiquidation: 'Your account is under liquidation.',
    },
  },
  tooltip: {
    accountBalance:
      'Account Balance is the total funds in your account, excluding any unrealised cashflows. Balance = Total Deposits - Total Withdrawals + Trading Credits + Net Premium Received on open options positions,',
    blockedMargin:
      'This is the part of your Account Value that is blocked to provide margin for your open positions and orders.',
    conversionPopOver:
      'USD-INR conversion rate is fixed. While balances and PNL are notionally  shown in USD using the fixed conversion rate, your deposited amounts are  always maintained in INR. Therefore, effectively all trading happens in  INR.',
    delta:
      'Delta is the change in your PnL when the price of the underlying changes by 1 {{assetSymbol}}. A positive delta means that you gain when the price rises; a negative delta means that you gain when it falls.',
    vantuCash:
      'Vantu cash is used to offset your trading fees. {{feePercentage}}% of Fees of a trade can be paid in Vantu Cash',
    equity:
      'Equity is the value of your funds in the account. Equity = Balance - Trading Credits + Unrealised Cashflow.',
    gamma:
      'Gamma is the change in your delta when the price of the underlying changes by 1 {{symbol}}. A positive gamma means that your delta increases when the price rises; a negative gamma means that it decreases.',
    initialMargin:
      'Initial Margin (IM) is the amount required to open the positions and orders in your account. The % number shows the IM requirement relative to your Account Value.',
    maintenanceMargin:
      'Maintenance Margin (MM) is the amount required to keep the positions and orders in your account open. The % number shows the MM requirement relative to your Account Value.',
    theta:
      'Theta is the change in your PnL after one day if nothing else changes. For example, a theta of 50 means that you gain 50 {{assetSymbol}} per day, and a theta of -50 means that you lose 50 {{assetSymbol}} per day.',
    tradingCredits:
      'Trading Credits is the trading capital extended by the exchange to you. Trading Credits can be freely used for margining, but cannot be withdrawn.',
    unrealizedCashflow:
      'This is the cashflow that will take place if all your positions are closed at the prevailing mark prices of the respective contracts. A positive number indicates net cash inflow and a negative number indicates net cash outflow.',
    vega: 'Vega is the change in your PnL when implied volatility rises by 1 point. A positive vega means that you gain when volatility rises; a negative vega means that you lose.',
    withdrawableBalance: 'Balance available for withdrawal.',
  },
};
