/*
 * Shows a logged-in user's money: balances, bank details, deposits, withdrawals, ledger entries
 * and the equity of sub-accounts. Every route passes forUser, so user and account are present
 * before a handler starts. Most handlers only read the world and turn its numbers into text;
 * adding bank details is the one that changes it.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { balanceRecord } from '../records/accountRecords';
import { decimalText } from '../world/decimal';
import { equity } from '../world/margins';
import { Refusal } from '../world/refusal';
import { isoTime } from '../world/times';
import { page, readBody, reply, type Topic, type UserEnv } from './topic';

/**
 * The number stays text of 9 to 18 digits, so leading zeros survive and long numbers lose no
 * precision.
 */
const bankAccountBody = z.object({ account_number: z.string().regex(/^\d{9,18}$/) });

export function walletRoutes({ world, forUser }: Topic) {
  const { market } = world;
  return new Hono<UserEnv>()
    .get('/v2/wallet/balances', forUser, (c) => {
      const account = c.get('account');
      const rows = [...account.wallets.keys()].map((asset) =>
        balanceRecord(market, account, asset),
      );
      // The rows cover one asset each, while the two equity figures belong to the whole account
      // and therefore travel in meta.
      return reply(c, rows, {
        net_equity: decimalText(equity(market, account)),
        robo_trading_equity: decimalText(account.robotEquity),
      });
    })
    .get('/v2/user_bank_details', forUser, (c) =>
      reply(c, { bank_details: c.get('user').bankDetails }),
    )
    .post('/v2/user_bank_details', forUser, async (c) => {
      const { account_number: number } = await readBody(c, bankAccountBody);
      const { bankDetails } = c.get('user');
      // Only the last four digits are kept: 123456789 is stored as XXXX6789. The push changes the
      // user's own list, so a later read of the bank details includes the new entry.
      bankDetails.push({ account_number: `XXXX${number.slice(-4)}` });
      return reply(c, { bank_details: bankDetails });
    })
    .get('/v2/sub_accounts/total_equity', forUser, (c) => {
      const { id, profile } = c.get('user');
      // Only a main account may ask, so the refusal comes before the search for users whose
      // mainUserId is the sender's id.
      if (profile.is_sub_account) throw new Refusal('main_account_needed');
      const subAccounts = world.users.filter(({ mainUserId }) => mainUserId === id);
      return reply(
        c,
        subAccounts.map((user) => {
          // A sub-account without a trading account stays in the list with an equity of 0.
          const account = world.accounts.get(user.id);
          return {
            id: user.id,
            email: user.profile.email,
            account_name: user.profile.account_name,
            total_equity: account ? decimalText(equity(market, account)) : '0',
          };
        }),
      );
    })
    .get('/v2/wallet/fiat_deposits', forUser, (c) => reply(c, c.get('user').deposits))
    .get('/v2/withdrawals', forUser, (c) => {
      const { items, meta } = page(c, c.get('user').withdrawals);
      return reply(c, items, meta);
    })
    .get('/v2/wallet/transactions', forUser, (c) => {
      // Paging comes first, so only the entries of the requested page are converted. The meta
      // total still counts the whole ledger.
      const { items, meta } = page(c, c.get('account').ledger);
      const rows = items.map(({ id, asset, amount, balance, kind, symbol, at }) => ({
        id,
        asset_symbol: asset,
        amount: decimalText(amount),
        balance: decimalText(balance),
        transaction_type: kind,
        product_symbol: symbol,
        created_at: isoTime(at),
      }));
      return reply(c, rows, meta);
    });
}
