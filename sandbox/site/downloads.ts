import { Hono } from 'hono';

/** Files that the web application has the client fetch. Like signed addresses they need no login. */
export function downloads() {
  return new Hono().get('/downloads/statement.csv', (c) =>
    c.body('date,asset,amount\n2026-01-02,USD,2500\n2026-01-09,INR,42000\n', 200, {
      'Content-Type': 'text/csv; charset=utf-8',
    }),
  );
}
