/*
 * Puts a button with three dots over the chain and opens a small bottom sheet with a link to the
 * settlement prices. The open state is local, and one close function serves the header, the sheet
 * and the link. Following the link opens the page in the browser, reports the click and closes the
 * sheet, so the user does not find it open on return.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { useTrackMixPanelEvent } from '@/config/reporting/analytics';
import { routes } from '@/config/web-app/routes';
import { IconButton } from '@/design-system/buttons/IconButton';
import type { IconProps } from '@/design-system/icons/drawing/iconProps';
import { LineIcon } from '@/design-system/icons/drawing/LineIcon';
import { SolidIcon } from '@/design-system/icons/drawing/SolidIcon';
import { testProps } from '@/design-system/layout/testProps';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR } from '@/design-system/text/Text';
import { radius, sizes } from '@/design-system/theme/sizes';
import { openLinkInBrowser } from '@/shell/status/update-prompt/externalApps';

/**
 * Dynamic sizing is off, so this single snap point alone sets the height of the sheet. More rows
 * in the sheet would need a larger value.
 */
const SNAP_POINTS = ['22%'];

/** Pages that are needed seldom. */
export function ShowMore() {
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  const track = useTrackMixPanelEvent(MixPanelEventNames.SETTLEMENT_PRICES_CLICKED);
  // Panning is off for both the content and the handle, so the sheet cannot be dragged shut and
  // the header needs this function to offer a way out.
  const close = () => setIsOpen(false);

  // The click is reported only here, when the link is followed; opening the sheet reports nothing.
  function openSettlementPrices() {
    openLinkInBrowser(routes.expired_futures_and_options);
    track({ source: 'markets' });
    close();
  }

  return (
    <>
      <IconButton
        accessibilityLabel={t('options:settlementPrices')}
        icon={<More2FillIcon />}
        hitSlop={10}
        onPress={() => setIsOpen(true)}
        size="sm"
        testID="more-icon"
      />
      <BottomSheetV2
        isOpen={isOpen}
        onClose={close}
        enableDynamicSizing={false}
        enableContentPanningGesture={false}
        enableHandlePanningGesture={false}
        enableOverDrag={false}
        snapPoints={SNAP_POINTS}
      >
        <BottomSheetV2.Header onClose={close} />
        <BottomSheetV2.Body>
          <Pressable
            accessibilityRole="link"
            onPress={openSettlementPrices}
            style={styles.row}
            {...testProps('settlement-prices-link')}
          >
            <BsR>{t('options:settlementPrices')}</BsR>
            <OpenInNewIcon />
          </Pressable>
        </BottomSheetV2.Body>
      </BottomSheetV2>
    </>
  );
}

/**
 * Three circles of radius 1.5, each made of two half arcs, in a box of 18 by 18. Their centres lie
 * at x 9 and y 4, 9 and 14, so the dots stand in a column.
 */
const More2FillIcon = (props: IconProps) => (
  <SolidIcon
    box={[18, 18]}
    shape="M9 2.5a1.5 1.5 0 1 0 0 3a1.5 1.5 0 1 0 0-3ZM9 7.5a1.5 1.5 0 1 0 0 3a1.5 1.5 0 1 0 0-3ZM9 12.5a1.5 1.5 0 1 0 0 3a1.5 1.5 0 1 0 0-3Z"
    {...props}
  />
);

/**
 * A box left open at its upper right, with an arrow whose tip is at 19,5 and whose shaft runs down
 * to 11,13. Props come last, so a caller can override the drawing.
 */
const OpenInNewIcon = (props: IconProps) => (
  <LineIcon
    lines="M11 5H6a1 1 0 0 0-1 1v12a1 1 0 0 0 1 1h12a1 1 0 0 0 1-1v-5M14.5 5H19v4.5M19 5l-8 8"
    {...props}
  />
);

const styles = StyleSheet.create(({ colors }) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.primary,
    borderRadius: radius.rd1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: sizes.sm3,
  },
}));
