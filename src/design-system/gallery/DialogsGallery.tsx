/*
 * Shows the dialogs, the tooltip, the legacy buttons and the error pages. One state value names
 * what is open: the buttons write a name to it, each overlay compares it with its own name, and
 * closing clears it, so at most one of these overlays is open at a time. The system alert stands
 * outside this state, since a direct call opens it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { showSystemAlert } from '@/platform/system-alert';
import { VantuButton } from '../buttons/VantuButton';
import { Alert } from '../dialogs/Alert';
import { BackHandler } from '../dialogs/BackHandler';
import { InfoModal } from '../dialogs/InfoModal';
import { LegacyButton } from '../dialogs/LegacyButton';
import { Tooltip } from '../dialogs/Tooltip';
import { ErrorFallback } from '../errors/ErrorFallback';
import { SmR } from '../text/Text';
import { Sample } from './Sample';

/**
 * A real Error that also carries a status, whereas the server sample passes a plain object with
 * nothing but status 503. Between them they give ErrorFallback both shapes of error.
 */
const NOT_FOUND = Object.assign(new Error('This page does not exist'), { status: 404 });
const nothing = () => {};

export function DialogsGallery() {
  // Holds 'one button', 'two buttons', 'tooltip' or undefined for none. The first two are also the
  // titles of their buttons, so renaming one in the array means renaming it in the InfoModal that
  // compares against it, or the press opens nothing.
  const [open, setOpen] = useState<string>();
  const close = () => setOpen(undefined);

  // Each action of the two InfoModals only calls close, so 'Open settings' leads nowhere here.
  return (
    <View style={{ gap: 12 }}>
      <BackHandler />
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {['one button', 'two buttons'].map((name) => (
          <VantuButton
            key={name}
            testID={`open ${name}`}
            title={name}
            size="small"
            onPress={() => setOpen(name)}
          />
        ))}
        <VantuButton
          testID="open system alert"
          title="system alert"
          size="small"
          onPress={() =>
            showSystemAlert('Restrictions Detected', 'The system may stop notifications.', [
              { text: 'OK, open settings' },
              { text: 'Cancel', style: 'cancel' },
            ])
          }
        />
        <Tooltip
          isVisible={open === 'tooltip'}
          onClose={close}
          placement="bottom"
          tooltipContent={<SmR>Scan QR code to log into your other devices.</SmR>}
        >
          <VantuButton
            testID="open tooltip"
            title="tooltip"
            size="small"
            onPress={() => setOpen('tooltip')}
          />
        </Tooltip>
      </View>

      <InfoModal
        isVisible={open === 'one button'}
        description="This code has expired. Load the page anew and scan it again."
        primary={{ text: 'OK', onPress: close }}
      />
      <InfoModal
        isVisible={open === 'two buttons'}
        description="Allow the camera, so that you can scan the code."
        primary={{ text: 'Open settings', onPress: close }}
        secondary={{ text: 'Not now', onPress: close }}
      />

      <Sample name="Legacy buttons">
        <View style={{ gap: 8 }}>
          <LegacyButton text="Reload" onPress={nothing} />
          <LegacyButton text="Reload" variant="outline" onPress={nothing} />
          <LegacyButton text="Reload" variant="text" onPress={nothing} />
        </View>
      </Sample>
      <Sample name="Alert">
        <Alert title="Cancel order" message="Do you want to cancel this order?" />
      </Sample>
      <Sample name="Error, of the client">
        <View style={{ height: 560 }}>
          <ErrorFallback error={NOT_FOUND} resetError={nothing} />
        </View>
      </Sample>
      <Sample name="Error, of the server">
        <View style={{ height: 520 }}>
          <ErrorFallback error={{ status: 503 }} resetError={nothing} />
        </View>
      </Sample>
    </View>
  );
}
