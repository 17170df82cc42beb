import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTradeStore } from '@/data/socket/trade-screen/tradeStore';
import { Button } from '@/design-system/buttons/Button';
import { infoTabStyles } from './infoTabStyles';

/** At the foot of a tab: shows all of it, or what fits beside the order form. */
export function FullscreenButton({ moreTitle }: { moreTitle: string }) {
  const { t } = useTranslation();
  const isFullscreen = useTradeStore((trade) => trade.isFullscreen);
  return (
    <View style={infoTabStyles.footer}>
      <Button
        onPress={useTradeStore.getState().toggleFullscreen}
        testID="see-less"
        title={isFullscreen ? t('trade:seeLess') : moreTitle}
        titleProps={{ align: 'center', color: 'primaryBlue', variant: 'h4SemiBold' }}
        variant="text"
      />
    </View>
  );
}
