/*
 * Shows a bottom sheet of checkboxes for the columns of the options table. Presses change a local
 * draft only, and "Done" writes the draft to the store and closes the sheet. Closing it any other
 * way calls handleClose alone and leaves the store as it was.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { CheckCircledIcon } from '@/design-system/icons/CheckCircledIcon';
import { gutters } from '@/design-system/layout/gutters';
import { testProps } from '@/design-system/layout/testProps';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { sizes } from '@/design-system/theme/sizes';
import { useOptionsTableConfig } from './optionsTabStore';

interface TableSettingsProps {
  /**
   * Whether the sheet is open; the parent owns this state.
   */
  bottomSheet: boolean;
  handleClose: () => void;
}

/** Chooses the columns. Nothing holds before "Done", so each opening starts from what is stored. */
export function TableSettings({ bottomSheet, handleClose }: TableSettingsProps) {
  const { t } = useTranslation();
  const { tableConfig, setTableConfig } = useOptionsTableConfig();
  // useState reads the stored list at mount only, so later changes of the store do not reach a
  // draft in progress.
  const [columns, setColumns] = useState(tableConfig);
  // Derived from the draft, so the last box ticked by hand ticks "select all" as well.
  const areAllShown = columns.every(({ visible }) => visible);

  // Replaces just the entry with this key. The order is kept, and the stored objects are copied
  // rather than changed, since the draft shares them with the store.
  const flip = (flipped: string) =>
    setColumns(
      columns.map((column) =>
        column.key === flipped ? { ...column, visible: !column.visible } : column,
      ),
    );
  // With one of nine columns hidden, the first press shows all nine and the next one hides all
  // nine.
  const handleSelectAll = () =>
    setColumns(columns.map((column) => ({ ...column, visible: !areAllShown })));

  // The store is written before the parent is told to close, so the draft is saved even if closing
  // unmounts the sheet.
  function handleConfirmTableConfig() {
    setTableConfig(columns);
    handleClose();
  }

  return (
    <BottomSheet
      isOpen={bottomSheet}
      onClose={handleClose}
      sliderMaxHeight={0.75 * SCREEN_HEIGHT}
      headerTitle={t('options:tableSettings')}
      accessoryHeaderRight={
        <Pressable
          accessibilityRole="button"
          hitSlop={10}
          onPress={handleConfirmTableConfig}
          {...testProps('confirm-settings-change')}
        >
          <LegacyText color="primaryTheme" variant="b2SemiBoldBold">
            {t('options:done')}
          </LegacyText>
        </Pressable>
      }
      useScrollableBody
    >
      <LegacyText color="tabInactive" style={gutters.sm1BMargin}>
        {t('options:metrics')}
      </LegacyText>
      {columns.map(({ key, title, visible }) => (
        <Choice
          key={key}
          title={title}
          isChosen={visible}
          onPress={() => flip(key)}
          testID={`${key}-config`}
        />
      ))}
      <Choice
        title={t('options:selectAll')}
        isChosen={areAllShown}
        onPress={handleSelectAll}
        testID="select-all-columns"
      />
    </BottomSheet>
  );
}

interface ChoiceProps {
  title: string;
  isChosen: boolean;
  onPress: () => void;
  testID: string;
}

/**
 * Holds no state of its own: the tick follows isChosen, which the sheet computes from its draft.
 */
const Choice = ({ title, isChosen, onPress, testID }: ChoiceProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
    style={CHOICE}
    {...testProps(testID)}
  >
    <CheckCircledIcon variant={isChosen ? 'check' : 'uncheck'} />
    <LegacyText color="textPrimary">{title}</LegacyText>
  </Pressable>
);

const CHOICE = {
  alignItems: 'center',
  flexDirection: 'row',
  gap: sizes.sm1,
  paddingVertical: sizes.sm2,
} as const;
