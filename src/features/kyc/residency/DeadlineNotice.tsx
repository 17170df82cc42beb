/*
 * Builds the whole notice for a user who can still send a proof. A caller narrows the name of a
 * view with `isDeadlineNotice`; the name then picks texts and consequences from `NOTICES` and the
 * restrictions in force from `RESTRICTIONS`. The end date is parsed once and goes both into the
 * sentence about the deadline and into the timer at the bottom.
 */
import { Trans, useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { dateFormat, getDateTime } from '@/calculations/dates/dateTime';
import { DATE_FORMATS } from '@/config/constants/dates';
import { BsR, LgB } from '@/design-system/text/Text';
import { BulletList } from './BulletList';
import { CardTimerUI } from './CardTimerUI';
import { ComplianceEmailCopy } from './ComplianceEmailCopy';
import { noticeContentContainerStyles } from './noticeStyles';
import { PillsList } from './PillsList';
import { RESTRICTIONS } from './restrictions';

/** Texts under "nriBanners", and what follows when no proof comes. */
const NOTICES = {
  loginOutsideIndiaDetected: {
    heading: 'loginFromOutsideIndiaDetected',
    reason: 'weHaveDetectedLogin',
    deadline: 'pleaseSubmitValidProof',
    consequences: ['depositsWillBeDisabled', 'closePositionsAllowed'],
  },
  nreBankDetected: {
    heading: 'bankAccountDetectedTitle',
    reason: 'weHaveDetected',
    deadline: 'pleaseSubmitValidProof',
    consequences: ['depositsWillBeDisabled', 'closePositionsAllowedNewBlocked'],
  },
  reduceOnly: {
    heading: 'reduceOnlyNoticeHeading',
    reason: 'reduceOnlyNoticeDescription',
    deadline: 'restoreFullAccessShort',
    consequences: [
      'positionsWillBeAutoClosed',
      'tradingWillBeDisabled',
      'fundsWillBeAutoWithdrawn',
    ],
  },
} as const;
/**
 * Derived from the keys above, so a new notice needs an entry there and one of the same name in
 * `RESTRICTIONS`, or the lookup by `nriStatus` does not compile.
 */
type DeadlineView = keyof typeof NOTICES;

/**
 * Asked for in each of the notices, whatever the reason for it.
 */
const PROOFS = ['latestITR', 'notarisedPassport'] as const;

/**
 * "offboarded" has no entry in the table and gives false. `Object.hasOwn` ignores inherited names,
 * so "toString" is no notice either, as it would be with `in`.
 */
export const isDeadlineNotice = (view: string | undefined): view is DeadlineView =>
  view !== undefined && Object.hasOwn(NOTICES, view);

interface DeadlineNoticeProps {
  nriStatus: DeadlineView;
  /** The deadline, as an ISO text. */
  endDate: string | undefined;
}

export function DeadlineNotice({ nriStatus, endDate }: DeadlineNoticeProps) {
  const { t } = useTranslation();
  const text = (name: string) => t(`homeAndAccount:nriBanners.${name}`);
  const { consequences, deadline, heading, reason } = NOTICES[nriStatus];
  // A new object at each render, which does not disturb the countdown, since `useShowTimer` reads
  // only its value in milliseconds.
  const end = getDateTime(endDate);

  // In `Trans` the position in `components` counts: the first element stands in for tag 0 of the
  // translated sentence, so a second one would have to be added after it.
  return (
    <View style={noticeContentContainerStyles.content}>
      <View style={noticeContentContainerStyles.texts}>
        <LgB>{text(heading)}</LgB>
        <BsR>{text(reason)}</BsR>
        <BsR>
          <Trans
            components={[<BsR color="negative.text.primary" key="deadline" />]}
            i18nKey={`homeAndAccount:nriBanners.${deadline}`}
            values={{ endDate: dateFormat(end, DATE_FORMATS.FORMAT_37) }}
          />
        </BsR>
        <BulletList points={PROOFS} />
        <ComplianceEmailCopy />
        <PillsList
          heading={text('penaltyOnYourAccount')}
          list={RESTRICTIONS[nriStatus]}
          variant="alert"
        />
        <PillsList heading={text('failureToComplyMay')} list={consequences} variant="warn" />
      </View>
      <View style={styles.timer}>
        <CardTimerUI endDate={end} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  timer: { alignItems: 'center', backgroundColor: colors.main.bg.surfaceAlt, padding: spacing.lg },
}));
