/*
 * Shows the active expiry on a button and opens one bottom sheet, which holds either the list of
 * expiries or the cards of calendar events. A single mode value decides both whether the sheet is
 * open and which content it has, so the content is swapped in place and no second sheet is opened.
 * The chosen expiry lives in the markets store, while the mode and the event date are local.
 * Listed expiries set the period for which events are fetched, and the same events feed the list
 * and the cards.
 */
import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { memo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { dateFormat } from '@/calculations/dates/dateTime';
import { DATE_FORMATS } from '@/config/constants/dates';
import { scaleSize } from '@/config/layout/scaleSize';
import { useEventSummary } from '@/data/api/content/useEventSummary';
import { marketsActiveDateSelector, useMarketsStore } from '@/data/api/markets/marketsStore';
import { AngleDownIcon } from '@/design-system/icons/AngleDownIcon';
import { testProps } from '@/design-system/layout/testProps';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { SmSB } from '@/design-system/text/Text';
import { radius } from '@/design-system/theme/sizes';
import { hapticImpact } from '../../hapticImpact';
import { CalendarEventCards } from './CalendarEventCards';
import { periodOf } from './calendarEvents';
import { ExpiryList } from './ExpiryList';
import { useListedExpiries } from './useListedExpiries';

/** What the sheet shows. */
const MODAL_TYPES = { EVENTS_MODAL: 'events-modal', EXPIRY_MODAL: 'expiry-modal' } as const;
type ModalType = (typeof MODAL_TYPES)[keyof typeof MODAL_TYPES];

/**
 * Applies to the list alone; the cards have no snap points and let the sheet size itself to them.
 */
const LIST_HEIGHT = ['65%'];

/** Chooses the expiry of the chain, and tells what happens until then. */
export const OptionsChainExpiryPicker = memo(function OptionsChainExpiryPicker() {
  const { t } = useTranslation();
  const activeDate = useMarketsStore(marketsActiveDateSelector);
  const { expiries, isLoading } = useListedExpiries();
  // The period follows the listed expiries, so another underlying may ask for other events. Until
  // a reply is there the list is empty, and the sheet can open without waiting.
  const events = useEventSummary(periodOf(expiries)).data?.result.events ?? [];
  // Undefined means closed; a value means open with that content.
  const [mode, setMode] = useState<ModalType>();
  const [selectedEventDate, setSelectedEventDate] = useState<string>();
  const body = useRef<BottomSheetScrollViewMethods>(null);
  // True while the sheet is closed as well, so closing from the list changes neither its title nor
  // its height on the way out.
  const isListShown = mode !== MODAL_TYPES.EVENTS_MODAL;

  // The store is written before the haptic is awaited, so the feedback holds up neither the
  // closing sheet nor the chain.
  async function chooseExpiry(expiry: string) {
    setMode(undefined);
    useMarketsStore.getState().setActiveDate(expiry);
    await hapticImpact();
  }

  function showEvents(date: string) {
    setSelectedEventDate(date);
    setMode(MODAL_TYPES.EVENTS_MODAL);
    // List and cards share this scroll view. Without the jump the offset of a long list would
    // stay, and scrolling is off for the cards, so the user could not get back to the top.
    body.current?.scrollTo({ y: 0, animated: false });
  }

  // The cross goes back one step: from the cards to the list, from the list to closed. Closing the
  // sheet by other means skips the list and only clears the mode.
  function handleCross() {
    setMode(isListShown ? undefined : MODAL_TYPES.EXPIRY_MODAL);
    setSelectedEventDate(undefined);
  }

  return (
    <View {...testProps('expiry-picker-btn')}>
      <Pressable
        accessibilityRole="button"
        hitSlop={{ top: 8, bottom: 8 }}
        onPress={() => setMode(MODAL_TYPES.EXPIRY_MODAL)}
        style={styles.button}
        {...testProps('toggle-expiry-sheet')}
      >
        <SmSB>
          {activeDate && !isLoading ? dateFormat(activeDate, DATE_FORMATS.FORMAT_25) : '-'}
        </SmSB>
        <View style={mode && styles.turned}>
          <AngleDownIcon size="xs" />
        </View>
      </Pressable>
      <BottomSheetV2
        isOpen={mode !== undefined}
        onClose={() => setMode(undefined)}
        enableDynamicSizing={!isListShown}
        enableOverDrag={false}
        snapPoints={isListShown ? LIST_HEIGHT : undefined}
      >
        <BottomSheetV2.Header
          title={t(isListShown ? 'options:selectExpiry' : 'options:eventDetails')}
          onClose={handleCross}
          style={styles.header}
        />
        <BottomSheetV2.Body ref={body} scrollEnabled={isListShown}>
          {isListShown ? (
            <ExpiryList
              expiries={expiries}
              activeDate={activeDate}
              events={events}
              onSelect={chooseExpiry}
              onSelectEvents={showEvents}
            />
          ) : (
            <CalendarEventCards selectedEventDate={selectedEventDate} events={events} />
          )}
        </BottomSheetV2.Body>
      </BottomSheetV2>
    </View>
  );
});

const styles = StyleSheet.create(({ colors, spacing }) => ({
  button: {
    alignItems: 'center',
    backgroundColor: colors.main.bg.secondaryAlt,
    borderRadius: radius.rd1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    width: scaleSize(120),
  },
  turned: { transform: [{ rotate: '180deg' }] },
  header: { backgroundColor: colors.main.bg.surfaceAlt, borderBottomWidth: 0 },
}));
