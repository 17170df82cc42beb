/*
 * Shows the order's time in force as a small button and offers the other durations in a bottom
 * sheet. The value and the post-only flag both live in the form store, so a change of the flag
 * elsewhere in the form reaches this component too. Post-only forces GTC in three places: an
 * effect corrects the stored value, the select handler overrides the pick, and the other rows are
 * disabled.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { shallow } from 'zustand/shallow';
import { type TimeInForce as Duration, TIME_IN_FORCE } from '@/config/constants/trading';
import { Button } from '@/design-system/buttons/Button';
import { CaretDownIcon } from '@/design-system/icons/CaretDownIcon';
import { commonStyles } from '@/design-system/layout/commonStyles';
import { Flex } from '@/design-system/layout/Flex';
import { Stack } from '@/design-system/layout/Stack';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { LegacyText } from '@/design-system/text/LegacyText';
import { usePlaceOrderContext } from '../form-store/PlaceOrderContext';
import { BottomSheetTooltip } from '../overlays/BottomSheetTooltip';
import { tradingSectionStyles } from '../tradingSectionStyles';

const TOOLTIP_HEIGHT = 220;
const SHEET_HEIGHT = 200;
/**
 * Built once when the module loads, in the order of the constant's own entries. FOK is left out
 * here, so the sheet has no row for it.
 */
const OFFERED = Object.values(TIME_IN_FORCE).filter((value) => value !== TIME_IN_FORCE.FOK);

/** How long the order stays in the book. A post-only order has to wait there. */
export function TimeInForce() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const [isPostOnly, selected, setTif] = usePlaceOrderContext(
    (form) => [form.post_only, form.time_in_force, form.setTif] as const,
    shallow,
  );
  // Covers the flag being switched on after a duration was picked: with IOC stored, turning
  // post-only on rewrites it to GTC. Turning it off again does not bring IOC back, because the
  // earlier value is not kept.
  useEffect(() => {
    if (isPostOnly) setTif(TIME_IN_FORCE.GTC);
  }, [isPostOnly, setTif]);

  function handleSelect(value: Duration) {
    setTif(isPostOnly ? TIME_IN_FORCE.GTC : value);
    setIsOpen(false);
  }

  // The selected test comes first, so the current value stays blue even when its row is disabled.
  // With post-only on and GTC stored, GTC is blue and IOC gets the secondary colour.
  function colorOf(value: Duration, isDisabled: boolean) {
    if (value === selected) return 'primaryBlue';
    return isDisabled ? 'textSecondary' : 'textPrimary';
  }

  return (
    <Flex alignItems="center" flexGap="xs3">
      <BottomSheetTooltip
        contentText={`${t('trade:tooltip.gtc')}\n${t('trade:tooltip.ioc')}`}
        contentTitle={t('trade:tif')}
        sheetHeight={TOOLTIP_HEIGHT}
        titleTextContainerStyle={commonStyles.alignSelfCenter}
        titleText="TIF"
      />
      <Button
        invertIcon
        hitSlop={10}
        icon={<CaretDownIcon />}
        onPress={() => setIsOpen(true)}
        style={tradingSectionStyles.tifBtn}
        testID="select-tif"
        title={selected.toUpperCase()}
        titleProps={{ color: 'textPrimary', variant: 'b3Regular' }}
        variant="tab"
      />
      {isOpen && (
        <BottomSheet
          isOpen
          headerTitle={t('trade:tif')}
          onClose={() => setIsOpen(false)}
          sliderMaxHeight={SHEET_HEIGHT}
        >
          <Stack gap="md3">
            {OFFERED.map((value) => {
              const isDisabled = isPostOnly && value !== TIME_IN_FORCE.GTC;
              return (
                <Pressable
                  key={value}
                  accessibilityRole="button"
                  disabled={isDisabled}
                  hitSlop={10}
                  onPress={() => handleSelect(value)}
                  testID={value}
                >
                  <LegacyText align="center" color={colorOf(value, isDisabled)} variant="b2Regular">
                    {value.toUpperCase()}
                  </LegacyText>
                </Pressable>
              );
            })}
          </Stack>
        </BottomSheet>
      )}
    </Flex>
  );
}
