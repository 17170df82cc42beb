/*
 * Checks that the bus delivers by event name, even when a listener removes itself during delivery.
 */
import { appEventBus } from './appEventBus';

it('reaches every listener of the event at that moment, and no other', () => {
  const heard: unknown[] = [];
  const once = (payload: unknown) => {
    heard.push(['once', payload]);
    // Runs in the middle of the first emit: `always` must still hear Asha, and `once` must miss
    // Ravi.
    appEventBus.off('user-profile-update', once);
  };
  const always = (payload: unknown) => heard.push(['always', payload]);
  appEventBus.on('user-profile-update', once);
  appEventBus.on('user-profile-update', always);
  appEventBus.on('favorite-update', always);

  appEventBus.emit('user-profile-update', { first_name: 'Asha' });
  appEventBus.emit('user-profile-update', { first_name: 'Ravi' });

  expect(heard).toEqual([
    ['once', { first_name: 'Asha' }],
    ['always', { first_name: 'Asha' }],
    ['always', { first_name: 'Ravi' }],
  ]);
});
