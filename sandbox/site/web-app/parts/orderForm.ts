/*
 * Takes an order from input to the exchange and estimates its cost on the way. The choices live in
 * local variables, and whatever changes one of them calls `refresh`, which redraws the form from
 * them. The account feed supplies the funds, a single request the leverage, and the caller the
 * ticker and prices picked elsewhere. Users without a session see the same inputs, but login
 * buttons instead of the cost and the submit button.
 */
import { sendToClient } from '../bridge/clientBridge';
import { el, write } from '../dom';
import { watchAccount } from '../exchange/account';
import { type Contract, isOption, isSpot } from '../exchange/contracts';
import { refusalText } from '../exchange/refusalText';
import { get, post } from '../exchange/request';
import { amount, decimal } from '../format';
import { currentUser } from '../session';
import type { Ticker } from './contractHeader';
import { loginButtons } from './loginButtons';
import { stepper } from './stepper';
import { toast } from './toast';

type Side = 'buy' | 'sell';

/**
 * The two flags decide which inputs are visible, which price the estimate uses and which fields
 * are sent, so a new kind has to be described correctly here first.
 */
const ORDER_KINDS = {
  limit: { label: 'Limit', hasPrice: true, hasTrigger: false },
  market: { label: 'Market', hasPrice: false, hasTrigger: false },
  stop: { label: 'Stop market', hasPrice: false, hasTrigger: true },
};
type OrderKind = keyof typeof ORDER_KINDS;

const SHARES = [25, 50, 75, 100];

export function orderForm(contract: Contract, signal: AbortSignal, firstSide: Side = 'buy') {
  let side = firstSide;
  let kind: OrderKind = 'limit';
  let leverage = 1;
  let available = 0;
  let last = 0;
  let isSending = false;
  const kindNow = () => ORDER_KINDS[kind];

  // `refresh` is wrapped in a function because it is defined further down; naming it directly here
  // would throw.
  const price = stepper('Price', 'web-price-input', contract.tick_size, () => refresh());
  const trigger = stepper('Trigger price', 'web-trigger-input', contract.tick_size, () =>
    refresh(),
  );
  const step = isSpot(contract) ? '0.001' : '1';
  const size = stepper(
    isSpot(contract) ? contract.contract_unit_currency : 'Contracts',
    'web-size-input',
    step,
    () => refresh(),
  );
  const reduceOnly = el('input', { type: 'checkbox', testId: 'web-reduce-only' });
  const sides = (['buy', 'sell'] as const).map((name) =>
    el(
      'button',
      {
        type: 'button',
        class: name,
        testId: `web-side-${name}`,
        onclick: () => {
          side = name;
          refresh();
        },
      },
      name === 'buy' ? 'Buy' : 'Sell',
    ),
  );
  const kinds = el(
    'select',
    {
      'aria-label': 'Order type',
      testId: 'web-order-type',
      onchange: () => {
        kind = kinds.value as OrderKind;
        refresh();
      },
    },
    Object.entries(ORDER_KINDS).map(([value, { label }]) => el('option', { value }, label)),
  );
  // A share always sets whole contracts, since `affordable` rounds down. Spot trades in steps of
  // 0.001, and its form leaves these buttons out.
  const shares = el(
    'div',
    { class: 'shares' },
    SHARES.map((share) =>
      el('button', { type: 'button', onclick: () => size.set(affordable(share)) }, `${share}%`),
    ),
  );
  const funds = el('dd', { testId: 'web-available' }, '–');
  const margin = el('dd', {}, '–');
  const submit = el('button', { class: 'main', testId: 'web-place-order' });

  // The price the estimate counts with: the typed limit, the trigger of a stop, or the last traded
  // price for a market order.
  const priceNow = () => {
    if (kindNow().hasPrice) return price.value();
    return kindNow().hasTrigger ? trigger.value() : last;
  };
  /** The worth of one contract, in the currency that it settles in. */
  const worth = () => {
    // For an inverse contract the value is divided by the price, otherwise multiplied. A value of
    // 0.001 at a price of 60000 is worth 60.
    const value = Number(contract.contract_value);
    return contract.notional_type === 'inverse' ? value / priceNow() : value * priceNow();
  };
  const cost = () => worth() / leverage;

  /** What a share of the funds buys, with the fees for opening and closing set aside. */
  const affordable = (share: number) => {
    const fees = 2 * Number(contract.taker_commission_rate) * worth();
    // With 1000 available, a share of 50, a worth of 60, a leverage of 10 and a fee rate of
    // 0.0005, one contract takes 6 plus 0.06 for fees. 500 / 6.06 is 82.5, so 82 are bought.
    const count = (available * share) / 100 / (cost() + fees);
    // Without a price the division gives Infinity or NaN, and the size becomes 0.
    return Number.isFinite(count) ? Math.floor(count) : 0;
  };

  const refresh = () => {
    for (const [index, button] of sides.entries()) {
      button.setAttribute('aria-pressed', String((index === 0 ? 'buy' : 'sell') === side));
    }
    price.element.hidden = !kindNow().hasPrice;
    trigger.element.hidden = !kindNow().hasTrigger;
    // An empty size or a missing price shows a dash instead of a zero or infinite amount.
    const needed = cost() * size.value();
    write(margin, needed > 0 && Number.isFinite(needed) ? amount(needed) : '–');
    submit.className = `main ${side}`;
    write(submit, `${side === 'buy' ? 'Buy' : 'Sell'} ${contract.symbol}`);
  };

  const place = async () => {
    if (isSending) return;
    // Written as a negation so that NaN is refused as well as zero and negative sizes.
    if (!(size.value() > 0)) {
      size.focus();
      toast('Enter how much you want to trade.', 'bad');
      return;
    }
    // Set before the request and cleared in `finally`, so a second submit cannot place the order
    // twice while the first is under way, and the form works again after a failure.
    isSending = true;
    submit.disabled = true;
    try {
      await post('/v2/orders', {
        product_id: contract.id,
        side,
        size: size.value(),
        order_type: kindNow().hasPrice ? 'limit_order' : 'market_order',
        reduce_only: String(reduceOnly.checked),
        ...(kindNow().hasPrice && {
          limit_price: price.text(),
          time_in_force: 'gtc',
          post_only: 'false',
        }),
        ...(kindNow().hasTrigger && {
          stop_order_type: 'stop_loss_order',
          stop_price: trigger.text(),
          stop_trigger_method: 'last_traded_price',
          close_on_trigger: 'false',
        }),
      });
      toast(`${decimal(size.value(), isSpot(contract) ? 3 : 0)} ${contract.symbol}: order placed`);
      // Only success empties the size; after a refusal the input stays for another try.
      size.set('');
      sendToClient('UPDATE_ORDER_POSITION');
    } catch (error) {
      toast(refusalText(error), 'bad');
    } finally {
      isSending = false;
      submit.disabled = false;
    }
  };

  if (currentUser()) {
    watchAccount(({ balances }) => {
      available = Number(balances.get('USD')?.available_balance ?? 0);
      write(funds, amount(available));
    }, signal);
    // Spot and options keep the leverage of 1, so their full worth is the cost.
    if (!isSpot(contract) && !isOption(contract)) {
      get<{ leverage: string }>(`/v2/products/${contract.id}/orders/leverage`).then(
        (result) => {
          leverage = Number(result.leverage);
          refresh();
        },
        // The estimate then counts the whole worth, which is never too little.
        () => {},
      );
    }
  }

  const element = el(
    'form',
    {
      class: 'order',
      novalidate: true,
      onsubmit: (event) => {
        // Keeps the browser from submitting the form itself, which would load the page anew.
        event.preventDefault();
        void place();
      },
    },
    el('div', { class: 'sides' }, sides),
    kinds,
    price.element,
    trigger.element,
    size.element,
    isSpot(contract) ? false : shares,
    el('label', { class: 'check' }, reduceOnly, 'Reduce only'),
  );
  if (currentUser()) {
    element.append(
      el(
        'dl',
        { class: 'facts' },
        el('dt', {}, 'Available'),
        funds,
        el('dt', {}, isOption(contract) ? 'Premium' : 'Margin'),
        margin,
      ),
      submit,
    );
  } else element.append(loginButtons());
  // The first call hides the inputs that the starting kind does not use and gives the button its
  // text.
  refresh();

  return {
    element,
    // A picked price goes to the trigger of a stop order, and otherwise to the limit price, even
    // while a market order hides that input.
    setPrice(text: string) {
      (kindNow().hasTrigger ? trigger : price).set(text);
    },
    showTicker({ close, mark_price: mark, quotes }: Ticker) {
      last = close ?? Number(mark);
      // Starts a buy from the best bid and a sell from the best ask, or from the mark price when
      // there is no quote.
      const start = side === 'buy' ? quotes?.best_bid : quotes?.best_ask;
      price.suggest(start ?? mark);
      trigger.suggest(start ?? mark);
      // A market order's cost follows the last price and so must be counted again with each
      // ticker. A limit order's cost hangs on its own input.
      if (!kindNow().hasPrice) refresh();
    },
  };
}
