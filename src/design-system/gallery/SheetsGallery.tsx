/*
 * Offers a row of buttons, each of which opens one sheet with its own sizing, scrolling, footer or
 * way of closing. A single state holds the name of the open sheet, so two are never open at once.
 * A button writes its name there, each sheet compares that name with its own, and the shared
 * `close` clears it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '../buttons/Button';
import { VantuButton } from '../buttons/VantuButton';
import { BottomSheet } from '../sheets/BottomSheet';
import { BottomSheetV2 } from '../sheets/BottomSheetV2';
import { BsR } from '../text/Text';

const LINES = Array.from({ length: 30 }, (_, index) => `Line ${index + 1}`);
/**
 * Built once when the module loads and reused by three sheets. In 'scrolling' it stands next to a
 * second list with the same keys; they don't clash, because each array is a key scope of its own.
 */
const lines = LINES.map((line) => <BsR key={line}>{line}</BsR>);

export function SheetsGallery() {
  // Undefined means that every sheet is closed.
  const [open, setOpen] = useState<string>();
  // Clears whatever name is set without asking which sheet calls, so a sheet that reports its
  // closing after another was opened would close that one too.
  const close = () => setOpen(undefined);

  // Each name is the title of a button, part of its `testID` and the text that one `isOpen` below
  // compares with. Change both places together, or the button opens nothing.
  const names = [
    'content',
    'scrolling',
    'snap points',
    'stays',
    'fixed',
    'fixed with footer',
    'detached',
  ];
  // The sheets stay in the tree all the time and only `isOpen` changes. Three of them use the id
  // 'sheet-done' for their button, so a test has to open the right sheet first.
  return (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
      {names.map((name) => (
        <VantuButton
          key={name}
          testID={`open ${name}`}
          title={name}
          size="small"
          onPress={() => setOpen(name)}
        />
      ))}

      <BottomSheetV2 isOpen={open === 'content'} onClose={close}>
        <BottomSheetV2.Header title="As high as its content" onClose={close} />
        <BottomSheetV2.Body>
          <BsR>Explains something in a sentence or two, and then goes away again.</BsR>
        </BottomSheetV2.Body>
      </BottomSheetV2>

      <BottomSheetV2 isOpen={open === 'scrolling'} onClose={close}>
        <BottomSheetV2.Header title="Higher than the screen" onClose={close} />
        <BottomSheetV2.Body scrollEnabled>
          {lines}
          {LINES.map((line) => (
            <BsR key={line}>{line} again</BsR>
          ))}
        </BottomSheetV2.Body>
        <BottomSheetV2.Footer>
          <Button testID="sheet-done" title="Done" block onPress={close} />
        </BottomSheetV2.Footer>
      </BottomSheetV2>

      <BottomSheetV2
        isOpen={open === 'snap points'}
        onClose={close}
        enableDynamicSizing={false}
        snapPoints={['60%']}
      >
        <BottomSheetV2.Header title="60 % of the screen" onClose={close} />
        <BottomSheetV2.Body scrollEnabled>{lines}</BottomSheetV2.Body>
        <BottomSheetV2.Footer>
          <Button testID="sheet-done" title="Done" block onPress={close} />
        </BottomSheetV2.Footer>
      </BottomSheetV2>

      <BottomSheetV2 isOpen={open === 'stays'} onClose={close} enableBackDropDismiss={false}>
        <BottomSheetV2.Header title="Stays on a tap beside it" onClose={close} />
        <BottomSheetV2.Body>
          <BsR>The back button closes it.</BsR>
        </BottomSheetV2.Body>
      </BottomSheetV2>

      <BottomSheet isOpen={open === 'fixed'} onClose={close} headerTitle="Half the screen">
        <BsR>The older sheet with its cross.</BsR>
      </BottomSheet>

      <BottomSheet
        isOpen={open === 'fixed with footer'}
        onClose={close}
        headerTitle="Scrolls over its footer"
        sliderMaxHeight={360}
        useScrollableBody
        footer={<Button testID="sheet-done" title="Done" block onPress={close} />}
      >
        {lines}
      </BottomSheet>

      <BottomSheet
        isOpen={open === 'detached'}
        onClose={close}
        headerTitle="Floating card"
        detached
        bottomInset={200}
        sliderMaxHeight={220}
        style={{ marginHorizontal: 16 }}
      >
        <BsR>Above the bottom edge.</BsR>
      </BottomSheet>
    </View>
  );
}
