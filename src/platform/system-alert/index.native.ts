/*
 * Without cancelable: false, Android would let a tap outside close the alert.
 */
import { Alert } from 'react-native';
import type { ShowSystemAlert } from './contract';

export const showSystemAlert: ShowSystemAlert = (title, message, buttons) =>
  Alert.alert(title, message, buttons, { cancelable: false });
