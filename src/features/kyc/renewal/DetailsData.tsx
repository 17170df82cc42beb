/*
 * Shows the name, the date of birth and the document numbers on record, with the address below
 * them. One query feeds both parts: until it has data, bars stand in for the rows and
 * UpdateAddress is told that it is still waiting. A refusal replaces the screen with the failure
 * screen, while other failures without data leave the bars standing.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { scaleSize } from '@/config/layout/scaleSize';
import { MAIN_STACK } from '@/config/names/routeNames';
import { useProfileKycDetailsQuery } from '@/data/api/account/kycQueries';
import { serverErrorCodeOf } from '@/data/api/http/ApiError';
import { failureKindOf } from '@/data/api/http/failureKind';
import { Skeleton } from '@/design-system/feedback/Skeleton';
import { testProps } from '@/design-system/layout/testProps';
import { BsR } from '@/design-system/text/Text';
import { useReplaceScreen } from '@/features/auth/useReplaceScreen';
import { type FailureParams, trackFaceAuthFailure } from './failures';
import { UpdateAddress } from './UpdateAddress';

const BAR_HEIGHT = 15;
/** Makes the bars as high as the rows that take their place. */
const BAR_SPACING = 14;

/** What the exchange knows of the user from the documents. */
export function DetailsData() {
  const { t } = useTranslation();
  const replace = useReplaceScreen();
  const { data: details, error } = useProfileKycDetailsQuery();

  // Replacing the screen is a side effect and may not happen while rendering. It depends on the
  // error, so an ordinary new render does not navigate or report again.
  useEffect(() => {
    // Whatever was lost on the way is asked for again.
    if (!error || failureKindOf(error) !== 'refused') return;
    // The declared type has the compiler check these values against what the failure screen takes.
    const params: FailureParams = { flag: 'try_full_verification' };
    replace(MAIN_STACK.REKYC_SELFIE_VERIFICATION_FAILED, params);
    // The server's own code is reported where there is one; a refusal without a code goes out as
    // 'Details api error'.
    trackFaceAuthFailure({ status: serverErrorCodeOf(error) ?? 'Details api error' });
  }, [error, replace]);

  // Stays undefined until there are details, which keeps the rows from being rendered. Each label
  // is both the key of its row and the end of its translation key, so renaming one means renaming
  // the text too. The filter drops a missing part of the name before the join, so a first name
  // alone comes out without a trailing space. The skeleton's count of four matches these rows.
  const rows = details && [
    ['fullName', [details.first_name, details.last_name].filter(Boolean).join(' ')],
    ['dateOfBirth', details.dob],
    ['aadharNumber', details.aadhaar_number],
    ['panNumber', details.pan_number],
  ];
  return (
    <View style={styles.column}>
      {!details && (
        <Skeleton.Card
          count={4}
          height={BAR_HEIGHT}
          spacing={BAR_SPACING}
          style={styles.bars}
          testID="details-data-loading"
          width="100%"
        />
      )}
      {rows && (
        <View style={styles.column} {...testProps('details-data-success')}>
          {rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <BsR color="main.text.secondary">{t(`homeAndAccount:reKycFlow.${label}`)}</BsR>
              <BsR style={styles.value}>{value}</BsR>
            </View>
          ))}
        </View>
      )}
      <UpdateAddress address={details?.address} fetchingAddress={!details} />
    </View>
  );
}
DetailsData.displayName = 'DetailsData';

const styles = StyleSheet.create(({ spacing }) => ({
  column: { gap: spacing.md },
  bars: { paddingVertical: 0 },
  row: { flexDirection: 'row', gap: spacing.md, justifyContent: 'space-between' },
  value: { flexShrink: 1, maxWidth: scaleSize(200), textAlign: 'right' },
}));
