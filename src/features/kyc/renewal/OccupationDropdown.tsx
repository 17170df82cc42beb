/*
 * Asks for the occupation with a field that opens a bottom sheet of choices. The chosen value
 * belongs to the parent and comes back as a prop; the state kept here is just whether the sheet is
 * open. A tap on an item reports the occupation and closes the sheet, while closing it from the
 * header leaves the earlier choice as it was.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { occupations } from '@/config/constants/compliance';
import { AngleDownIcon } from '@/design-system/icons/AngleDownIcon';
import { textFieldStyles } from '@/design-system/inputs/textFieldStyles';
import { testProps } from '@/design-system/layout/testProps';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR, BsSB } from '@/design-system/text/Text';

/**
 * With dynamic sizing off, this one stop sets the height of the sheet, and a longer list scrolls
 * in its body. At module level the array stays the same one across renders.
 */
const SNAP_POINTS = ['60%'];

interface OccupationDropdownProps {
  onOccupationSelect: (occupation: string) => void;
  /**
   * While this is empty, the field shows the placeholder in the secondary colour.
   */
  selectedOccupation: string;
}

export function OccupationDropdown(props: OccupationDropdownProps) {
  const { onOccupationSelect, selectedOccupation } = props;
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Serves as the title of the sheet too, so the field and the sheet ask in the same words.
  const placeholder = t('homeAndAccount:reKycFlow.selectOccupation');

  return (
    <View style={styles.question}>
      <BsSB>{t('homeAndAccount:reKycFlow.occupation')}</BsSB>
      <Pressable
        accessibilityRole="button"
        onPress={() => setIsOpen((wasOpen) => !wasOpen)}
        style={[
          textFieldStyles.basicInputContainer,
          textFieldStyles.containerHeightMd,
          styles.dropdown,
        ]}
        {...testProps('occupation-dropdown')}
      >
        <BsR color={selectedOccupation ? 'main.text.primary' : 'main.text.secondary'}>
          {selectedOccupation || placeholder}
        </BsR>
        <AngleDownIcon size="sm" />
      </Pressable>
      <BottomSheetV2
        enableDynamicSizing={false}
        isOpen={isOpen}
        onClose={close}
        snapPoints={SNAP_POINTS}
      >
        <BottomSheetV2.Header onClose={close} title={placeholder} />
        <BottomSheetV2.Body scrollEnabled testId="bottom-sheet-body">
          {occupations.map((occupation, index) => (
            <DropdownItem
              key={occupation}
              isChosen={occupation === selectedOccupation}
              isLast={index === occupations.length - 1}
              occupation={occupation}
              onPress={() => {
                // Tapping the item that is already chosen reports it once more and closes the
                // sheet just the same; there is no way to clear a choice here.
                onOccupationSelect(occupation);
                close();
              }}
            />
          ))}
        </BottomSheetV2.Body>
      </BottomSheetV2>
    </View>
  );
}
OccupationDropdown.displayName = 'OccupationDropdown';

interface DropdownItemProps {
  occupation: string;
  isChosen: boolean;
  /**
   * Leaves out the line below the item. In a list of five that is the item at index 4.
   */
  isLast: boolean;
  onPress: () => void;
}

/**
 * This component and the styles are constants declared below their first use in
 * OccupationDropdown. That works because they are read on a render, after the module has run to
 * its end; reading them while it loads would throw. The choice is told by colour and again by the
 * accessibility state, for those who don't see the colour.
 */
const DropdownItem = ({ occupation, isChosen, isLast, onPress }: DropdownItemProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityState={{ selected: isChosen }}
    onPress={onPress}
    style={[styles.item, !isLast && styles.divider]}
    {...testProps(`dropdown-item-${occupation}`)}
  >
    <BsR color={isChosen ? 'brand.text.primary' : 'main.text.secondary'}>{occupation}</BsR>
  </Pressable>
);

const styles = StyleSheet.create(({ colors, spacing }) => ({
  question: { gap: spacing.sm },
  dropdown: { justifyContent: 'space-between' },
  item: { alignItems: 'center', paddingVertical: spacing.md },
  divider: { borderBottomColor: colors.divider.primary, borderBottomWidth: 1 },
}));
