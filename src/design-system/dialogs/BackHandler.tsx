import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { isAndroid } from '@/config/layout/platformValues';
import { backButton } from '@/platform/back-button';
import { ExitAppPopup } from './ExitAppPopup';

interface BackHandlerProps {
  /** Takes the press. Without it the user is asked whether to leave the client. */
  callback?: () => unknown;
}

/** Guards the back button of a main screen while that screen is in front. */
export const BackHandler = (props: BackHandlerProps) =>
  isAndroid ? <AndroidBackHandler {...props} /> : null;

function AndroidBackHandler({ callback }: BackHandlerProps) {
  const [showExitAppPopup, setShowExitAppPopup] = useState(false);
  useFocusEffect(
    useCallback(() => {
      const unsubscribe = backButton.subscribe(() => {
        if (callback) callback();
        else setShowExitAppPopup(true);
        return true;
      });
      return () => {
        unsubscribe();
        // The screen stays mounted, and its question would lie over the next one.
        setShowExitAppPopup(false);
      };
    }, [callback]),
  );
  return (
    <ExitAppPopup showExitAppPopup={showExitAppPopup} setShowExitAppPopup={setShowExitAppPopup} />
  );
}
