/*
 * Draws the warning card about residency, in one of two forms. The view 'offboarded' gets a card
 * without a date, while the other views share a card with a deadline, a countdown and a list of
 * restrictions. The deadline is worked out once per render from the status log, and the text, the
 * timer and the notice behind the press all use that one value. Both forms open the same notice
 * page and tell it by nriStatus which warning to explain.
 */
import { Trans, useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { dateFormat } from '@/calculations/dates/dateTime';
import { DATE_FORMATS } from '@/config/constants/dates';
import { MAIN_STACK } from '@/config/names/routeNames';
import type { NRIStatusLog } from '@/data/api/account/residencyLogs';
import { gutters } from '@/design-system/layout/gutters';
import { SmB, SmR } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { CardTimerUI } from './residency/CardTimerUI';
import { CommonErrorGradient } from './residency/CommonErrorGradient';
import { CommonInfoPillsList } from './residency/CommonInfoPillsList';
import { deadlineOf } from './residency/deadline';
import { RESTRICTIONS } from './residency/restrictions';
import type { NriView } from './residencyStatus';

/** Texts under "nriBanners" of the warnings that have a deadline. */
const DEADLINE_BANNERS = {
  loginOutsideIndiaDetected: {
    heading: 'loginFromOutsideIndiaDetected',
    paragraph: 'verifyResidencyDescription',
  },
  nreBankDetected: {
    heading: 'bankAccountDetectedTitle',
    paragraph: 'verifyResidencyDescription',
  },
  reduceOnly: { heading: 'reduceOnlyMarkedTitle', paragraph: 'reduceOnlyDescription' },
} as const;

interface NRIBannerRootProps {
  /**
   * A view other than 'offboarded' must have an entry in DEADLINE_BANNERS, or the type check of
   * the branch below fails.
   */
  nriViewToShow: NriView;
  /** The newest one. */
  statusLogData?: NRIStatusLog | null;
}

/** Warns users who may live abroad. A press tells them more. */
export const NRIBannerRoot = ({ nriViewToShow, statusLogData }: NRIBannerRootProps) => (
  <View style={[gutters.sm2HMargin, gutters.md1BMargin]}>
    {nriViewToShow === 'offboarded' ? (
      <OffBoarded />
    ) : (
      <DeadlineBanner view={nriViewToShow} statusLog={statusLogData} />
    )}
  </View>
);
NRIBannerRoot.displayName = 'NRIBannerRoot';

interface DeadlineBannerProps {
  /**
   * Serves as the key of the texts, the key of RESTRICTIONS and the nriStatus of the notice, so a
   * new view has to be known in all three places.
   */
  view: keyof typeof DEADLINE_BANNERS;
  statusLog: NRIStatusLog | null | undefined;
}

function DeadlineBanner({ view, statusLog }: DeadlineBannerProps) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const { heading, paragraph } = DEADLINE_BANNERS[view];
  // The log may be null or undefined here; deadlineOf is handed it as it is and settles the date.
  const deadline = deadlineOf(statusLog);
  // The date travels as an ISO string because navigation params should be serializable. NriNotice
  // reads it under the same name, statusLogDate.
  const openNotice = () =>
    navigate(MAIN_STACK.NRI_NOTICE, { nriStatus: view, statusLogDate: deadline.toISOString() });

  // Trans puts the component at index 0 around the part of the translation tagged with 0, which
  // sets that part in bold. Both paragraphs get the same endDate value.
  return (
    <CommonErrorGradient
      body={
        <CommonErrorGradient.Body
          heading={t(`homeAndAccount:nriBanners.${heading}`)}
          onPress={openNotice}
        >
          <SmR>
            <Trans
              components={[<SmB key="deadline" />]}
              i18nKey={`homeAndAccount:nriBanners.${paragraph}`}
              values={{ endDate: dateFormat(deadline, DATE_FORMATS.FORMAT_2) }}
            />
          </SmR>
          <CommonInfoPillsList list={RESTRICTIONS[view]} />
        </CommonErrorGradient.Body>
      }
      footer={<CommonErrorGradient.Footer element={<CardTimerUI endDate={deadline} />} />}
    />
  );
}

function OffBoarded() {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  return (
    <CommonErrorGradient
      body={
        <CommonErrorGradient.Body
          heading={t('homeAndAccount:nriBanners.accountDisabledTitle')}
          onPress={() => navigate(MAIN_STACK.NRI_NOTICE, { nriStatus: 'offboarded' })}
        >
          <SmB>{t('homeAndAccount:nriBanners.accountDisabledDescription')}</SmB>
          <CommonInfoPillsList list={RESTRICTIONS.offboarded} />
        </CommonErrorGradient.Body>
      }
    />
  );
}
