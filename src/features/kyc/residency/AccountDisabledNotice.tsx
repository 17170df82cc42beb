/*
 * Tells the user about an account that is already shut down: two paragraphs, three bullet points
 * and the pills of `RESTRICTIONS.offboarded` in the alert colours. It takes no props and, unlike
 * `DeadlineNotice`, shows no deadline or timer.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { BsR, LgB } from '@/design-system/text/Text';
import { BulletList } from './BulletList';
import { noticeContentContainerStyles as styles } from './noticeStyles';
import { PillsList } from './PillsList';
import { RESTRICTIONS } from './restrictions';

/**
 * Bare names, since `BulletList` puts the namespace and "nriBanners" in front; a full key here
 * would get the prefix twice.
 */
const POINTS = [
  'accountDisabledListContent1',
  'accountDisabledListContent2',
  'accountDisabledListContent3',
] as const;

export function AccountDisabledNotice() {
  const { t } = useTranslation();
  return (
    <View style={styles.texts}>
      <LgB>{t('homeAndAccount:nriBanners.accountDisabledDescription')}</LgB>
      <BsR>{t('homeAndAccount:nriBanners.accountDisabledNoticeDescription')}</BsR>
      <BsR>{t('homeAndAccount:nriBanners.accountDisabledNoticeDescription2')}</BsR>
      <BulletList points={POINTS} />
      <PillsList
        heading={t('homeAndAccount:nriBanners.penaltyOnYourAccount')}
        list={RESTRICTIONS.offboarded}
        variant="alert"
      />
    </View>
  );
}
