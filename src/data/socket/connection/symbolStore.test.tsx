import { act, renderHook } from '@testing-library/react-native';
import { createBurst } from './burst';
import { createSymbolStore, createSymbolStoreHook, useSymbolValue } from './symbolStore';

it('wakes only who shows a changed symbol, once for each write, and after all of it is written', () => {
  const store = createSymbolStore<string, number>();
  const heard: string[] = [];
  const watch = (symbol: string) =>
    store.watch(symbol, () =>
      heard.push(`${symbol} ${store.get('BTCUSD')} ${store.get('ETHUSD')}`),
    );
  const stop = watch('BTCUSD');
  watch('ETHUSD');
  watch('SOLUSD');
  store.watchAll(() => heard.push('all'));

  const changes: [string, number][] = [
    ['BTCUSD', 1],
    ['ETHUSD', 5],
    ['BTCUSD', 2],
  ];
  store.write(new Map(changes));
  expect(heard.splice(0)).toEqual(['BTCUSD 2 5', 'ETHUSD 2 5', 'all']);

  stop();
  store.clear();
  expect(heard).toEqual(['ETHUSD undefined undefined', 'all']);
});

it('gives readers a record that no later write changes', () => {
  const store = createSymbolStore<number, string>();
  const useStore = createSymbolStoreHook(store, {
    get prices() {
      return store.all();
    },
  });
  const all = renderHook(() => useStore((state) => state.prices));
  const one = renderHook(() => useSymbolValue(store, 27, (price) => price ?? 'unknown'));
  expect(one.result.current).toBe('unknown');

  act(() => store.write(new Map([[27, '96000']])));
  const before = all.result.current;
  act(() => store.write(new Map([[28, '3300']])));

  expect(before).toEqual({ 27: '96000' });
  expect(all.result.current).toEqual({ 27: '96000', 28: '3300' });
  expect(one.result.current).toBe('96000');
  expect(store.all()).toBe(all.result.current);
});

it('writes the first change at once and the burst behind it together, in order', () => {
  jest.useFakeTimers();
  const writes: string[] = [];
  const burst = createBurst<string>((items) => writes.push(items.join(' ')));

  burst.add('a');
  expect(writes).toEqual(['a']);
  burst.add('b');
  burst.add('c');
  jest.advanceTimersByTime(99);
  expect(writes).toEqual(['a']);
  jest.advanceTimersByTime(1);
  burst.add('d');
  burst.flush();
  burst.add('e');
  burst.discard();
  jest.runAllTimers();
  burst.add('f');
  expect(writes).toEqual(['a', 'b c', 'd', 'f']);
  jest.runAllTimers();
  jest.useRealTimers();
});

it('writes all bursts in one beat, and the rest in the next when one fails', () => {
  jest.useFakeTimers();
  const writes: string[] = [];
  const [marks, faulty, spots] = ['marks', 'faulty', 'spots'].map((name) =>
    createBurst<string>((items) => {
      writes.push(name);
      if (items.includes('bad')) throw new Error('bad');
    }),
  );
  marks?.add('first');
  marks?.add('second');
  spots?.add('first');
  expect(writes.splice(0)).toEqual(['marks']);
  jest.advanceTimersByTime(100);
  expect(writes.splice(0)).toEqual(['marks', 'spots']);

  faulty?.add('bad');
  spots?.add('second');
  expect(() => jest.advanceTimersByTime(100)).toThrow('bad');
  jest.advanceTimersByTime(100);
  expect(writes).toEqual(['faulty', 'spots']);
  jest.useRealTimers();
});
