/*
 * Pairs buttons that fire real toasts with notification cards drawn in place. The buttons come
 * from a table of labels and handlers; the cards call no toast function, so they stay in view
 * while the toasts come and go.
 */
import { View } from 'react-native';
import { NOTIFICATION_TYPE } from '@/config/environment/appConstants';
import { VantuButton } from '../buttons/VantuButton';
import { SmR } from '../text/Text';
import { handleErrorToast } from '../toasts/handleErrorToast';
import { plainToast } from '../toasts/plainToast';
import { ToastNotifications } from '../toasts/ToastNotifications';
import { useToast } from '../toasts/useToast';
import { Sample } from './Sample';

export function ToastsGallery() {
  const toast = useToast();
  // The key is the title and part of the `testID` of a button, the value its `onPress`.
  // `toast.dismiss` is handed over without its object, so it must not depend on `this`.
  const shown = {
    error: () => toast.error('Order rejected', 'The price is too far from the market.'),
    info: () => toast.info('Order filled', '2 contracts bought at 98,765.5 USD'),
    success: () => toast.success('Preferences saved', '', 1500, false),
    // The message may be an element instead of a text.
    warning: () => toast.warning('Margin is low', <SmR>Add funds or close a position.</SmR>),
    'same failure twice': () => {
      // Two calls with the same code in one press show how a repeated failure is treated.
      handleErrorToast('internal_server_error');
      handleErrorToast('internal_server_error');
    },
    'plain, top': () => plainToast.error('Offline. Please check your connection'),
    'plain, bottom': () => plainToast.show('A plain line', { position: 'bottom' }),
    'dismiss all': toast.dismiss,
  };

  // One card for each notification type, with texts long enough to wrap on a phone, and a last one
  // without type or message.
  return (
    <View style={{ gap: 12 }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {Object.entries(shown).map(([name, show]) => (
          <VantuButton
            key={name}
            testID={`show ${name}`}
            title={name}
            size="small"
            onPress={show}
          />
        ))}
      </View>
      {Object.values(NOTIFICATION_TYPE).map((type) => (
        <Sample key={type} name={type}>
          <ToastNotifications
            isGlobal
            type={type}
            title="Your login session has expired. Please login again"
            message="The price is too far from the market price to be accepted. Change it and try again."
          />
        </Sample>
      ))}
      <Sample name="title alone, no cross">
        <ToastNotifications isGlobal title="Preferences saved" showDimissButton={false} />
      </Sample>
    </View>
  );
}
