/*
 * Renders the account rows against scripted replies, once for each margin mode, and checks which
 * titles appear. Only the profile's margin_mode differs between the runs.
 */
import { render, screen } from '@testing-library/react-native';
import { ApiProviders, logIn, scriptedServer } from '@/data/api/testing/scriptedServer';
import { AccountRows } from './AccountRows';

const COMMON = ['Account in Use', 'Available Margin'];

it.each([
  ['isolated', [...COMMON, 'Margin Mode', 'Auto Margin top-up']],
  ['cross', [...COMMON, 'Margin Mode']],
  ['portfolio', [...COMMON, 'Margin Used']],
])('tells what matters in %s margin', async (margin_mode, expected) => {
  scriptedServer({
    'GET /v2/profile': { result: { account_name: 'Main', margin_mode } },
    'GET /v2/users/trading_preferences': { result: {} },
  });
  logIn();
  render(<AccountRows />, { wrapper: ApiProviders });
  // The name comes with the profile reply, so the titles are read only after it has arrived.
  await screen.findByText('Main');
  const titles = [...COMMON, 'Margin Mode', 'Auto Margin top-up', 'Margin Used'];
  // Both sides are sorted because only presence counts, not order. A listed title that is missing
  // fails the test, and so does one that belongs to another mode.
  expect(titles.filter((title) => screen.queryByText(title)).sort()).toEqual(expected.sort());
});
