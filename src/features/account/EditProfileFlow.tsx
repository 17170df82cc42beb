/*
 * Leads through the change of one contact field as a small state machine: flow.screen picks the
 * view, and each view receives setFlow to move on. Which field is changed comes from the route and
 * stays outside the flow.
 */
import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { usePictureChange } from '@/design-system/screen/doubleTaps';
import { useLeaveWithLogin } from '@/features/auth/useLeaveWithLogin';
import type { Entities } from './edit-profile/contactFields';
import { FIRST_STEP, type Flow, Screens } from './edit-profile/flow';
import { InfoView } from './edit-profile/InfoView';
import { InputView } from './edit-profile/InputView';
import { OtpView } from './edit-profile/OtpView';
import { StatusView } from './edit-profile/StatusView';

/** The way to another phone number or e-mail address. It begins anew each time it is opened. */
export function EditProfileFlow() {
  // The cast checks nothing at run time. Whoever navigates here must pass field, as Profile does.
  const { field } = useRoute().params as { field: Entities };
  const [flow, setFlow] = useState<Flow>(FIRST_STEP);
  useLeaveWithLogin();
  usePictureChange(flow.screen);

  // The hooks stand above this switch because each case returns.
  switch (flow.screen) {
    case Screens.INFORMATION:
      return <InfoView {...{ field, flow, setFlow }} />;
    case Screens.INPUT:
      return <InputView {...{ field, flow, setFlow }} />;
    case Screens.OTP:
      return <OtpView {...{ field, flow, setFlow }} />;
    case Screens.STATUS:
      return <StatusView {...{ field, flow, setFlow }} />;
  }
}
EditProfileFlow.displayName = 'EditProfileFlow';
