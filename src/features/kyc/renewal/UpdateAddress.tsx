/*
 * Shows the address on record with a button to update it, and a sheet that tells how the update
 * went. useAddressUpdate holds the whole course of an update, and this component turns its status
 * into what is seen. After an approval a waiting line takes the place of the address and the
 * button; it outlasts the closing of the sheet and goes when the status moves on. A failure leaves
 * both in place, so the user can try again.
 */
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { Button } from '@/design-system/buttons/Button';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { CheckCircledIcon } from '@/design-system/icons/CheckCircledIcon';
import { FailureIcon } from '@/design-system/icons/FailureIcon';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsR, BsSB } from '@/design-system/text/Text';
import { RekycStatusContent } from './RekycStatusContent';
import { useAddressUpdate } from './useAddressUpdate';

/**
 * One stop as high as the screen. Panning down does not close the sheet; its header and its button
 * both lead out through closeSheet.
 */
const SNAP_POINTS = [SCREEN_HEIGHT];
const BAR_HEIGHT = 18;
/** Makes the bars as high as an address of two lines. */
const BAR_SPACING = 12;

interface UpdateAddressProps {
  /**
   * May be missing although the details have come, and then the title and the button stand alone.
   * The separate flag below is what tells this case from loading.
   */
  address?: string;
  /** Nothing is known yet. */
  fetchingAddress: boolean;
}

/** The address on record, and the way to a new one. */
export function UpdateAddress({ address, fetchingAddress }: UpdateAddressProps) {
  const { t } = useTranslation();
  const color = useUnistyles().theme.colors.brand.text.primary;
  // Called ahead of the early return, as hooks have to run in the same order on every render. The
  // state of an update thus also survives a spell of loading.
  const { closeSheet, isRequesting, showBottomSheet, status, statusMessage, update } =
    useAddressUpdate();
  // False for 'failed', for 'refreshed' and before the first update, and in all three cases the
  // address and the button are on show.
  const isUpdated = status === 'success';

  if (fetchingAddress) {
    return (
      <View style={[styles.panel, styles.loading]}>
        <Skeleton.Card
          count={3}
          height={BAR_HEIGHT}
          spacing={BAR_SPACING}
          style={styles.bars}
          width="100%"
        />
      </View>
    );
  }
  // A message is there when the request itself has failed. A result from the vendor's screens
  // brings none, so the sheet then shows its heading without a text below.
  return (
    <View style={styles.panel}>
      <View style={styles.title}>
        <BsSB>{t('homeAndAccount:reKycFlow.address')}</BsSB>
        {!isUpdated && (
          <Button
            hitSlop={14}
            loaderColor={color}
            loading={isRequesting}
            onPress={update}
            testID="address-update"
            title={<BsSB color="brand.text.primary">{t('common:update')}</BsSB>}
            variant="text"
          />
        )}
      </View>
      {isUpdated ? (
        <View style={styles.waiting}>
          <ActivityIndicator color={color} size="small" testID="loader-indicator" />
          <BsR style={styles.text}>{t('homeAndAccount:reKycFlow.updatingNewAddress')}</BsR>
        </View>
      ) : (
        address && <BsR color="main.text.secondary">{address}</BsR>
      )}
      <BottomSheetV2
        enableContentPanningGesture={false}
        enableDynamicSizing={false}
        enablePanDownToClose={false}
        isOpen={showBottomSheet}
        onClose={closeSheet}
        snapPoints={SNAP_POINTS}
      >
        <BottomSheetV2.Header onClose={closeSheet} />
        <RekycStatusContent
          ctaButton={
            <Button
              block
              onPress={closeSheet}
              testID={isUpdated ? 'clear-address-update-success' : 'clear-address-update-error'}
              title={t('common:continue')}
            />
          }
          heading={t(
            isUpdated
              ? 'homeAndAccount:reKycFlow.updatedAddressSuccessfully'
              : 'homeAndAccount:reKycFlow.unableToUpdateAddress',
          )}
          icon={isUpdated ? <CheckCircledIcon size="md" variant="success" /> : <FailureIcon />}
          message={statusMessage}
          testID={isUpdated ? 'update-address-success' : 'update-address-failed'}
        />
      </BottomSheetV2>
    </View>
  );
}
UpdateAddress.displayName = 'UpdateAddress';

/**
 * Where panel and loading are combined, loading comes second in the list, so its background and
 * its padding of 0 win over those of the panel.
 */
const styles = StyleSheet.create(({ colors, cornerRadius, spacing }) => ({
  panel: {
    backgroundColor: colors.main.bg.primaryAlt,
    borderRadius: cornerRadius.xl,
    gap: spacing.sm,
    padding: spacing.md,
  },
  // The blocks bring a background of their own.
  loading: { backgroundColor: colors.main.bg.surfaceAlt, padding: 0 },
  bars: { paddingVertical: 0 },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  waiting: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  text: { flexShrink: 1 },
}));
