import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { WarningStrip } from '@/design-system/feedback/WarningStrip';
import { OFFLINE_TEXT } from '@/shell/device/useNotifyNetwork';
import { useStandstill } from './useStandstill';

interface StandstillNoticeProps extends Pick<ViewProps, 'onLayout'> {
  style?: StyleProp<ViewStyle>;
  /** Stand in its place while the figures move. */
  children?: ReactNode;
}

/** Says that the figures on screen are old, for as long as they are. */
export function StandstillNotice({ children, ...strip }: StandstillNoticeProps) {
  const { t } = useTranslation();
  const { cause } = useStandstill();
  if (!cause) return children;
  return (
    <WarningStrip
      testID="standstill-notice"
      text={cause === 'offline' ? OFFLINE_TEXT : t('errors:common.internal_server_error')}
      {...strip}
    />
  );
}
