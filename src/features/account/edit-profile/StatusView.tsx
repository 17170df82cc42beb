/*
 * Shows the outcome of the face check and closes the flow. An approval starts a countdown, during
 * which the way back is blocked and the finishing button is disabled; then the button marks the
 * profiles stale and opens the profile. Any other outcome skips the countdown and offers a retry
 * and a cross. The status from the previous step decides the icon, the text, the button and the
 * tracking event.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useCountdown } from '@/calculations/hooks/useCountdown';
import { useMount } from '@/calculations/hooks/useMount';
import { MixPanelEventNames } from '@/config/constants/eventNames';
import { MAIN_STACK } from '@/config/names/routeNames';
import { trackMixPanelEvent } from '@/config/reporting/analytics';
import { markProfilesStale } from '@/data/api/profile/markProfilesStale';
import { Header } from '@/design-system/header/Header';
import { testProps } from '@/design-system/layout/testProps';
import { H2SB } from '@/design-system/text/Text';
import { useAppNavigation } from '@/shell/navigation/useAppNavigation';
import { useBackHandler } from '@/shell/navigation/useBackHandler';
import { ByPassHypervergeMessage } from './ByPassHypervergeMessage';
import { CloseButton } from './CloseButton';
import { FIELD_MAPPING_FOR_TRACKING } from './contactFields';
import { editProfileStyles } from './editProfileStyles';
import {
  FIRST_STEP,
  HYPERVERGE_KYC_RESULT_STATUS,
  PROFILE_UPDATE_TIME_THRESHOLD,
  type StepProps,
} from './flow';
import { generateFaceAuthStatusMessage } from './generateFaceAuthStatusMessage';
import { StatusButton } from './StatusButton';
import { StatusIcon } from './StatusIcon';
import { UpdatingText } from './UpdatingText';

const { AUTO_APPROVED, BYPASS_HYPERVERGE_FLOW } = HYPERVERGE_KYC_RESULT_STATUS;

/** How the change ended. An approved one gives the exchange its time before the profile is read. */
export function StatusView({ field, flow, setFlow }: StepProps<'status'>) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const queryClient = useQueryClient();
  const { status, errorCode } = flow.nextScreenData.faceAuthResult;
  // Only this one status counts as approval, so an unknown status from the vendor is treated as a
  // failure.
  const isApproved = status === AUTO_APPROVED;
  // Starts true only for an approval; otherwise showTimer is false from the first render.
  const [isCounting, setIsCounting] = useState(isApproved);
  const seconds = useCountdown(PROFILE_UPDATE_TIME_THRESHOLD, setIsCounting, isCounting);
  // Either sign ends the waiting: with 0 seconds left the timer disappears even if isCounting is
  // still true.
  const showTimer = isCounting && seconds > 0;
  useBlockedWayBack(isApproved);
  // Reported once per visit to this step, not on each tick of the countdown, which draws the view
  // again.
  useMount(() => {
    const type = FIELD_MAPPING_FOR_TRACKING[field];
    trackMixPanelEvent(
      isApproved
        ? { eventName: MixPanelEventNames.PROFILE_EDIT_SUCCESS, params: { type } }
        : { eventName: MixPanelEventNames.PROFILE_EDIT_ERROR, params: { status, type, errorCode } },
    );
  });

  // The profiles are marked stale before the profile screen opens, so that it does not rely on the
  // old data. Resetting the flow leaves no finished status behind if this screen is shown again.
  function handleProfileUpdate() {
    markProfilesStale(queryClient);
    setFlow(FIRST_STEP);
    navigate(MAIN_STACK.PROFILE);
  }

  // The bypass comes first because it needs a support button in place of a plain message. It is
  // not an approval, so it can never meet a running timer.
  function renderText() {
    if (status === BYPASS_HYPERVERGE_FLOW) return <ByPassHypervergeMessage />;
    if (showTimer) return <UpdatingText field={field} timer={seconds} />;
    return (
      <H2SB style={editProfileStyles.statusText} {...testProps('face-check-message')}>
        {generateFaceAuthStatusMessage({ t, field, status })}
      </H2SB>
    );
  }

  // An approval gets no cross: the finishing button is then the way out, and it alone marks the
  // profiles stale.
  return (
    <View style={editProfileStyles.screen} {...testProps('edit-profile-status')}>
      <Header
        accessoryRight={
          isApproved ? undefined : (
            <CloseButton onPress={() => navigate(MAIN_STACK.PROFILE)} testID="close-icon" />
          )
        }
        hideIcon
      />
      <View style={editProfileStyles.status}>
        <StatusIcon isFaceAuthSuccess={isApproved} showTimer={showTimer} />
        {renderText()}
        <StatusButton
          handleProfileUpdate={handleProfileUpdate}
          isFaceAuthSuccess={isApproved}
          setFlow={setFlow}
          showTimer={showTimer}
        />
      </View>
    </View>
  );
}

/** Neither the button of the phone nor a swipe leads back while it is blocked. */
function useBlockedWayBack(isBlocked: boolean) {
  const navigation = useNavigation();
  // Another screen may lie over this one, and has its own way back.
  useBackHandler(useCallback(() => isBlocked && navigation.isFocused(), [isBlocked, navigation]));
  // The gesture option belongs to the screen, which can outlive this step when the flow starts
  // again, so the cleanup has to turn swiping back on.
  useEffect(() => {
    if (!isBlocked) return;
    navigation.setOptions({ gestureEnabled: false });
    return () => navigation.setOptions({ gestureEnabled: true });
  }, [isBlocked, navigation]);
}
