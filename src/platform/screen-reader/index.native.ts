/*
 * Listens for changes first and then asks for the present state, so no change between the two is
 * missed.
 */
import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { UseIsScreenReaderOn } from './contract';

export const useIsScreenReaderOn: UseIsScreenReaderOn = () => {
  const [isOn, setIsOn] = useState<boolean>();
  useEffect(() => {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    // What has changed since the question is newer than its answer.
    const answer = (isOnAtStart: boolean) => setIsOn((known) => known ?? isOnAtStart);
    // A failed question counts as off, unless a change has already been heard.
    AccessibilityInfo.isScreenReaderEnabled().then(answer, () => answer(false));
    return () => subscription.remove();
  }, []);
  return isOn;
};
