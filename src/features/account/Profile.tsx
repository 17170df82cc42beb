/*
 * Shows the user's details from the combined profile and offers changes to those who are verified.
 * The nickname is saved from its own row through useProfileSave, while phone and e-mail open the
 * separate edit flow with the field as a parameter. The names have no edit handler at all. Each
 * time the page gains focus it records where the way back leads.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import { useCombinedProfileSelector } from '@/data/api/profile/useCombinedProfileSelector';
import type { UserProfile } from '@/data/api/profile/userProfile';
import { useKycStatus } from '@/features/kyc/useKycStatus';
import { saveNavigationSnapshot } from '@/shell/bridge/navigationSnapshot';
import { webViewObjects } from '@/shell/bridge/webViewObjects';
import { navigationRef } from '@/shell/navigation/navigationRef';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { AccountPage } from './AccountPage';
import { Entities } from './edit-profile/contactFields';
import { ProfileItem } from './profile/ProfileItem';
import { UserCard } from './profile/UserCard';
import { useProfileSave } from './profile/useProfileSave';
import { VerifyNowButton } from './profile/VerifyNowButton';

/** Pages of the web application that are opened from here lead back here. */
function noteWayBack() {
  // Runs anew on each focus, so the snapshot and the mark describe this page again after a return
  // from another. It returns nothing, hence leaving the page undoes neither.
  saveNavigationSnapshot(navigationRef);
  webViewObjects.setIsFromNonHomeScreen(true, MAIN_STACK.PROFILE, true);
}

/** What the exchange knows of the user. Those who are verified can change some of it. */
export function Profile() {
  const { t } = useTranslation();
  const { profileSelectorByProp } = useCombinedProfileSelector();
  // An undefined status becomes false, so the edit icons stay hidden until the user is known to be
  // verified.
  const canEdit = Boolean(useKycStatus().isUserVerified);
  const save = useProfileSave();
  const { navigate } = useAppNavigation();
  // The function lives outside the component and keeps its identity, so no useCallback is needed
  // to stop it running on each render.
  useFocusEffect(noteWayBack);

  // Without the ?? a missing value would show as the word "undefined". Null and undefined give '',
  // which the phone and e-mail rows turn into '-', while an id of 7 gives '7'.
  const textOf = (property: keyof UserProfile) => String(profileSelectorByProp(property) ?? '');
  // Called while rendering, it only returns the handler. The navigation and the tracking happen on
  // the press, both with the same field.
  const openChange = (field: Entities) => () => {
    navigate(MAIN_STACK.EDIT_PROFILE, { field });
    trackMixPanelEvent({
      eventName: MixPanelEventNames.PROFILE_EDIT_CLICKED,
      params: { type: field },
    });
  };

  return (
    <AccountPage testID="profile-screen" title={t('homeAndAccount:profile')}>
      <UserCard email={textOf('email')} uid={textOf('id')} />
      <ProfileItem
        testID="first_name"
        title={t('homeAndAccount:firstName')}
        value={textOf('first_name')}
      />
      <ProfileItem
        testID="last_name"
        title={t('homeAndAccount:lastName')}
        value={textOf('last_name')}
      />
      <ProfileItem
        onEdit={save}
        showEditIcon={canEdit}
        testID="nick_name"
        title={t('homeAndAccount:username')}
        value={textOf('nick_name')}
      />
      <ProfileItem
        isEditNeedVerification
        onVerificationEdit={openChange(Entities.PHONE)}
        showEditIcon={canEdit}
        testID="mobile_number"
        title={t('homeAndAccount:mobileNumber')}
        value={textOf('phone_number') || '-'}
      />
      <ProfileItem
        isEditNeedVerification
        onVerificationEdit={openChange(Entities.EMAIL)}
        showEditIcon={canEdit}
        testID="email"
        title={t('homeAndAccount:email')}
        value={textOf('email') || '-'}
      />
      <VerifyNowButton />
    </AccountPage>
  );
}
Profile.displayName = 'Profile';
