/**
 * Supplies the English titles and bodies of notifications, with order and position messages under
 * `orders` in both branches. The branches don't match name for name: the title `reduceOnlyAmended`
 * has the bodies `reduceOnlyAmended1` and `reduceOnlyAmended2`, so check both before renaming.
 * Values go in as they are, so `side` must already fit its sentence: "order to {{side}}" needs a
 * verb, "{{side}} position" a description. Names must match exactly, including `max_limit` with
 * its underscore. A repeated placeholder, like `symbol` in `maxOrderCountExceeded`, is filled at
 * each place. Null becomes an empty text, and 1e-7 shows as 0.0000001.
 */
export const notifications = {
  body: {
    closeAllPosFailed: 'Failed to close all positions',
    genericError: 'Something went wrong. Please try again later',
    leverageUpdateFail: 'Failed to update leverage. Please try again later',
    loggedIn: 'Logged in successfully',
    loggedOut: 'Logged out successfully',
    orderLeverageChanged: 'Order leverage for {{symbol}} changed to {{leverage}}x',
    positionMarginChangeAdded: '{{margin}} margin was added to your {{symbol}} position',
    positionMarginChangeRemoved: '{{margin}} margin was removed from your {{symbol}} position',
    preferencesSuccess: 'Successfully changed your profile preferences',
    redirectingTo: 'Redirecting to {{screen}}...',
    tryAgain: 'Please try again later',
    unauthorized: 'Your are not authorized to perform this action',
    verifyCodeSent: 'Verification code sent successfully',
    orders: {
      autoTopUpDisabled:
        'No additional margin will be added to your position and it will be liquidated after reaching liq. price',
      autoTopUpEnabled:
        'Margin will be topped up and your avl. wallet balance would be reduced if and when your position reaches liq. price',
      bracketOrderCancel:
        'Your bracket order in {{symbol}} has been cancelled because the position to which this order was attached was closed.',
      cancelOrderFail: 'Failed to cancel order',
      cancelOrderSuccess: 'Order cancelled successfully',
      closePositionFailed:
        "Your position couldn't be closed. Please try again in sometime. If the problem persists, contact support",
      marketOrderRejected:
        'Your market order was to {{side}} {{size}} {{quotingAssetSymbol}} worth of {{underlyingAssetSymbol}} was rejected because order book did not have sufficient liquidity.',
      orderCancelSuccess: 'Orders cancelled successfully',
      orderCancelled1: 'Your {{side}} {{stopOrderType}} order in {{symbol}} has been cancelled.',
      orderCancelled2:
        'Short positions are not allowed in {{symbol}}. Your sell stop order was cancelled on trigger because its execution would have resulted in a net short position in the contract.',
      orderFilledMsg1:
        '{{size}} {{underlyingAssetSymbol}} {{side}} at {{price}} {{quotingAssetSymbol}}',
      orderFilledMsg2: '{{size}} of {{productSymbol}} {{side}} at {{price}}{{quotingAssetSymbol}}.',
      orderRejected1:
        'Your order to {{side}} {{size}} {{quotingAssetSymbol}} worth of {{underlyingAssetSymbol}} was rejected because it exceeded the max allowed order size of {{maxOrderSize}} {{quotingAssetSymbol}}.',
      orderRejected2:
        'Your order to {{side}} {{size}} {{quotingAssetSymbol}} worth of {{underlyingAssetSymbol}} was rejected because it was smaller the min allowed order size of {{minOrderSize}} {{quotingAssetSymbol}}.',
      orderSizeExceedAvailable:
        'Cancelled because order book did not have sufficient liquidity when the order was triggered.',
      orderSubmitted: '{{side}} {{size}} contract of {{symbol}} at {{price}}',
      orderUnanswered:
        'No answer came from the exchange, which may have taken your order. Please check your orders and positions before you try again.',
      ordersCancelled:
        'All your orders in {{symbol}} have been cancelled because the contract has expired.',
      pnlLossRealized: 'Loss of {{realizedPnl}} {{settlingAssetSymbol}} realized.',
      pnlProfitRealized: 'Profit of {{realizedPnl}} {{settlingAssetSymbol}} realized.',
      portfolioRiskLimitsBreached:
        'Execution of this order would have led to breach of max position size in the contract. Please keep order size <= {{max_limit}} {{units}}',
      positionAutoDeleveraged:
        'Your {{positionSide}} position in {{productSymbol}} contract has been auto deleveraged. All your open orders in the contract have also been cancelled.',
      positionLiquidated:
        'Your {{side}} position of {{symbol}} contract has been liquidated.Consequently, all your open orders in the contract have been cancelled.',
      reduceOnlyAmended1:
        'Your {{side}} reduce-only order(s) in {{symbol}} contract has been amended.',
      reduceOnlyAmended2:
        'The size of your {{side}} reduce-only order(s) in {{symbol}} contract has been amended.',
      reduceOnlyCancelled: 'Your {{side}} reduce-only order(s) in {{symbol}} have been cancelled.',
      reduceOnlyOrderCancelled:
        'Your reduce-only {{side}} {{stopOrderType}} order for {{symbol}} was cancelled immediately after being triggered because execution of this order would have added to your position in the contract.',
      requiredMarginTooHigh:
        'Required Margin is too high. Reduce quantity (Max allowed: {{maxAllowed}} {{underlyingSymbol}})',
      selfTrade1:
        'Your {{orderType}} order of {{size}} {{underlyingAssetSymbol}} matched against your own orders.',
      selfTrade2: '{{size}} of {{symbol}} matched against your own orders.',
      spotTradingBlocked:
        'This service is not available as spot trading is blocked for your country of residence.',
      spotTradingRestricted:
        'To comply with local regulations spot trading is restricted for your country of residence',
      stopCancelled1:
        'Your {{side}} {{stopOrderType}} order for {{symbol}} was cancelled immediately after being triggered because the notional size of the order was more than what is allowed at the selected leverage.',
      stopCancelled2:
        'Your post-only stop limit order in {{symbol}} has been cancelled because it would have matched against an existing order in the order book',
      stopOrderTypeCancelled1:
        'Your reduce-only {{side}} limit order in {{symbol}} with limit price {{size}} was cancelled because you placed another reduce only order with higher execution priority.',
      stopOrderTypeCancelled2:
        'Your {{side}} {{stopOrderType}} order for {{symbol}} was cancelled immediately after being triggered for lack of sufficient balance to pay trading fees.',
      stopOrderTypeCancelled3:
        'Your {{side}} {{stopOrderType}} order for {{symbol}} was cancelled immediately after being triggered for lack of sufficient margin.',
      stopOrderTypeCancelled4:
        'Your {{side}} {{stopOrderType}} order for {{symbol}} was cancelled immediately after being triggered because its execution would have breached the position limit for the contract.',
      stopOrderTypeCancelled5:
        'Your {{side}} {{stopOrderType}} order for {{symbol}} was cancelled immediately after being triggered because the position resulting from its execution would have immediately into liquidation.',
      stopTrigger1:
        'Your {{stopType}} order to {{side}} {{size}} worth of {{underlyingAssetSymbol}} has been triggered.',
      stopTrigger2:
        'Your {{stopType}} order to {{side}} {{size}} of {{symbol}} has been triggered.',
      stopTypeCancelled:
        'Orderbook of {{symbol}} did not have sufficient liquidity for the execution of this order.',
      tradingBlocked:
        'Trading privileges in your account are currently disabled. Please contact support for further assistance.',
      updateOrderSuccess: 'Order updated successfully',
      marginChangeFail: {
        insufficientMargin:
          "Position Margin couldn't be changed as you have only {{availableBalance}} {{symbol}} available for trading. You need {{requiredBalance}} {{symbol}} more to place this order.",
        leverageLimitExceeded:
          "Position Margin couldn't be changed as at the selected leverage, maximum allowed size is {{maxOrderSize}} contracts. Please reduce leverage to place this order.",
        marketDisrupted:
          "Position Margin couldn't be changed as market is currently in disrupted mode. You can only add margin.",
        noOpenPosition: "Position Margin couldn't be changed as you don't have any open position.",
        operationNotAllowed:
          "Position Margin couldn't be changed as this operation is not allowed.",
        outOfBankruptcy:
          "Position Margin couldn't be changed as order price is out of current position bankruptcy limits.",
      },
      orderSubmissionFail: {
        closePositionInsufficientMargin:
          "Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as you don't have enough margin to close this position.",
        generic:
          "Your order couldn't be submitted. Please try again in sometime. If the problem persists, contact support",
        immediateExecPost:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as it will lead to immediate execution.',
        immediateExecutionStopOrder:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed because it would have triggered immediately. Please update the trigger price and try again.',
        immediateLiquidation:
          "Your order to {{side}} {{size}} contract(s) of {{symbol}} couldn't be placed because the acquired position would have gone into liquidation immediately. Please reduce the order leverage and try again.",
        insufficientMargin:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as you have only {{availableBalance}} {{asset}} available for trading. You need {{requiredBalance}} {{asset}} more to place this order.',
        kycRevoked:
          'Your trading privileges have been revoked. Please complete KYC to restore trading privileges.',
        liquidationRiskBreached:
          'Execution of this order will cause the remainder of your portfolio to go into liquidation. Consider using basket orders to scale down multiple positions together',
        liquidationRiskBreachedFutures:
          'Your portfolio is in breach of liquidation risk limits. You can place only those orders that reduce risk of your portfolio',
        liquidationRiskBreachedOptions:
          'Your portfolio is in breach of liquidation risk limits. You can place only reduce-only orders for options contracts in this state',
        marketDisrupted:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as market is currently in disrupted mode. You can only add margin.',
        marketDisruptedCancelOnlyMode:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as market is currently in disrupted cancel only mode. You can only cancel your orders.',
        marketDisruptedPostOnlyMode:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as market is currently in post only mode, no orders can be processed right now. Please try again later.',
        maxOrderCountExceeded:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as maximum allowed active orders for {{symbol}} is {{limit}}.',
        noLiqMarketOrder:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as orderbook did not have sufficient liquidity.',
        noOpenOrder:
          "Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as we couldn't find this order. It is likely that this order has already been cancelled or filled.",
        noOpenPosition:
          "Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as you don't have any open position.",
        noPositionForReduce:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as reduce-only orders can be placed only when you have an open position of opposite side in the selected contract.',
        noPositionLeftForReduceOnly:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as you already have reduce-only buy/sell orders in {{symbol}}. The cumulative size of reduce-only orders cannot exceed the position size in the selected contract.',
        noTradingPrivileges:
          "You don't have trading privileges. Please contact support for more details",
        orderAlreadyFilled:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as it has already been filled.',
        outOfBankruptcy:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as order price is out of current position bankruptcy limits.',
        overLappingBuySell:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as it will create overlapping orders.',
        positionUnderLiquidation:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as your position is under liquidation.',
        riskLimitBreached:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as the combined size of your position and open orders in the selected contract is already at max position size limit of {{positionSizeLimit}} contracts. You cannot place any more orders.',
        riskLimitBreachedMultiple:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as it will breach the max position size limit of {{positionSizeLimit}} contracts. Please reduce order size to {{maxOrderSize}} or below.',
        selfMatchingDisruptedPostOnly:
          'Your order to {{side}} {{size}} contracts of {{symbol}} couldn’t be placed as self matching is not allowed in post only mode.',
        spotTradingBlockedForSpecificCountry:
          'Spot trading is not allowed for your country of residence',
      },
    },
  },
  title: {
    closePosFailed: 'Close Position Failed.',
    orderLeverageChanged: 'Order leverage changed',
    positionMarginChangeFailed: 'Position margin failed to update',
    positionMarginChanged: 'Position margin changed',
    preferencesSuccess: 'Preferences update successfully',
    preferenceUpdated: 'Preference Updated.',
    preferenceFailed: 'Preference Update Failed. Try Again!',
    requestFailed: 'Request Failed',
    success: 'Success',
    unauthorized: 'Unauthorized',
    orders: {
      autoTopUpDisabled: 'Auto-margin top-up disabled for your {{symbol}} position',
      autoTopUpEnabled: 'Auto-margin top-up enabled for your {{symbol}} position',
      bracketOrderCancel: 'Bracket order cancelled',
      closeAllPositionsFailed: 'Failed to close all positions',
      marketOrderRejected: 'Market Order Rejected',
      orderCancelFail: 'Failed to close all orders',
      orderCancellationFailed: 'Order Cancellation failed',
      orderCancelled: 'Order Cancelled',
      orderFilled: 'Order Filled',
      orderRejected: 'Order Rejected',
      orderSubmitted: 'Order submitted',
      ordersCancelled: 'Orders cancelled',
      ordersFailed: 'Order submission failed',
      pnlRealized: '{{productSymbol}} :Pnl Realized',
      positionAutoDeleveraged: 'Position Auto-Deleveraged',
      positionLiquidated: 'Position liquidated',
      premiumPaid: 'Premium Paid',
      premiumReceived: 'Premium Received',
      reduceOnlyAmended: 'Reduce only order amended',
      reduceOnlyCancelled: 'Reduce only orders cancelled',
      reduceOnlyOrderCancelled: 'Reduce only order cancelled',
      selfTrade: 'Self Trade',
      spotTradingRestricted: 'Spot trading restricted',
      stopCancelled: '{{stopOrderType}} Cancelled',
      stopOrderCancelled: 'Stop Order Cancelled',
      stopOrderTriggered: 'Stop Order Triggered',
      stopOrderTypeCancelled: '{{stopOrderType}} cancelled on trigger',
      stopTypeCancelled: '{{stopOrderType}} Order Cancelled',
      takeProfitOrderTriggered: 'Take Profit Order Triggered',
    },
  },
  recaptcha: {
    error: 'Error',
    networkError: 'No Network Connection',
    empty: 'Operation Aborted. Please try again.',
  },
};
