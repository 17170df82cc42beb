export interface AlertButton {
  text: string;
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
}

/** A dialog of the system over everything else, which only its buttons close. */
export type ShowSystemAlert = (title: string, message: string, buttons: AlertButton[]) => void;
