/*
 * Pins down where an account stops being healthy in either margin mode, and which warning wins.
 */
import { crossMarginStatus, portfolioMarginStatus } from './accountStatus';

// A missing `im_margins` becomes `NaN`, which is never `>= 100`, so an empty margin counts as
// healthy.
it.each([
  ['nothing received yet', {}, 'healthy'],
  ['a little margin left', { im_margins: '99.9' }, 'healthy'],
  ['no margin left', { im_margins: '100' }, 'reduce_only'],
  [
    'both warnings',
    { im_margins: 120, liquidation_risk: true, under_liquidation: true },
    'liquidation_risk',
  ],
  ['liquidation', { im_margins: 120, under_liquidation: true }, 'under_liquidation'],
])('cross margin: %s', (_name, margin, status) => {
  expect(crossMarginStatus(margin)).toBe(status);
});

// 1000 less a loss of 200 leaves 800: a margin of 800 uses it up, 799 does not.
it.each([
  ['all of it in use', { positions_upl: -200, im_wo_ucf: 800 }, 1000, 'reduce_only'],
  ['nearly all of it', { positions_upl: -200, im_wo_ucf: 799 }, 1000, 'healthy'],
  ['losses above the balance', { positions_upl: -150, im_wo_ucf: 10 }, 100, 'healthy'],
  ['no money at all', { im_wo_ucf: 10 }, undefined, 'healthy'],
])('portfolio margin: %s', (_name, margin, balance, status) => {
  expect(portfolioMarginStatus(margin, balance)).toBe(status);
});
