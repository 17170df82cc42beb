/*
 * Drives the in-place edit as a text field would and checks which text is shown after leaving,
 * submitting, a refused save and a change of the stored text. The driver starts from a stored
 * `asha_v` and runs its steps inside act, so that the next step meets the updated state.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useInPlaceEdit } from './useInPlaceEdit';

function edit(save: (text: string) => Promise<unknown> = async () => {}) {
  const { result, rerender } = renderHook((stored: string) => useInPlaceEdit(stored, save), {
    initialProps: 'asha_v',
  });
  return {
    shown: () => `${result.current.text}${result.current.isEditing ? ' (typing)' : ''}`,
    type(text: string) {
      act(() => result.current.begin());
      act(() => result.current.type(text));
    },
    leave: () => act(() => result.current.drop()),
    submit: () =>
      act(async () => {
        // Not awaited, so the drop below comes while the save is still pending. The submit has
        // already queued the end of editing, which leaves the drop without effect.
        void result.current.submit();
        // The field loses the focus within the same press.
        result.current.drop();
      }),
    store: (text: string) => rerender(text),
  };
}

it('saves on a submit alone, and shows the new text before the exchange does', async () => {
  const save = jest.fn(async () => {});
  const name = edit(save);
  name.type('asha');
  name.leave();
  expect(name.shown()).toBe('asha_v');
  expect(save).not.toHaveBeenCalled();

  name.type('asha');
  await name.submit();
  expect(name.shown()).toBe('asha');
  expect(save.mock.calls).toEqual([['asha']]);
  name.store('Asha');
  expect(name.shown()).toBe('Asha');
});

it('goes back after a refusal, but not under the fingers of who types again', async () => {
  // Replaced whenever a save starts, so the test decides when that save is refused.
  let refuse = () => {};
  const name = edit(
    () => new Promise((_resolve, reject) => (refuse = () => reject(new Error('taken')))),
  );
  name.type('taken');
  await name.submit();
  await act(async () => refuse());
  expect(name.shown()).toBe('asha_v');

  name.type('taken');
  await name.submit();
  name.type('asha-v');
  await act(async () => refuse());
  expect(name.shown()).toBe('asha-v (typing)');
  name.leave();
  expect(name.shown()).toBe('asha_v');
});
