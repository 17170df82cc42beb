/*
 * Shows a bottom sheet with three terms and their meanings. It has no open state of its own: the
 * parent mounts it to open it and must unmount it in onClose, which the sheet, its header and its
 * button all share.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { EXCHANGE_NAME } from '@/config/environment/appConstants';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { Button } from '@/design-system/buttons/Button';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsB, SmR } from '@/design-system/text/Text';

/** Explains the words of the gauge. */
export function PriceChangeSheet({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  // Each term is both the React key and the end of a translation key, so it has to match the
  // translations. Advancers and decliners share one text and differ in the sign put into it.
  const terms = [
    ['advancers', t('homeAndAccount:tooltip.text1', { sign: '>' })],
    ['decliners', t('homeAndAccount:tooltip.text1', { sign: '<' })],
    ['universe', t('homeAndAccount:tooltip.text2', { exchangeName: EXCHANGE_NAME })],
  ] as const;
  return (
    <BottomSheetV2
      enableDynamicSizing={false}
      enableOverDrag={false}
      isOpen
      onClose={onClose}
      snapPoints={HEIGHTS}
    >
      <BottomSheetV2.Header onClose={onClose} title={t('homeAndAccount:priceChangeDistribution')} />
      <BottomSheetV2.Body>
        {terms.map(([term, meaning]) => (
          <View key={term} style={styles.term}>
            <BsB>{t(`homeAndAccount:${term}`)}</BsB>
            <SmR color="main.text.secondary">{meaning}</SmR>
          </View>
        ))}
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer>
        <Button
          block
          hitSlop={10}
          onPress={onClose}
          style={styles.button}
          testID="got-it"
          title={t('homeAndAccount:gotIt')}
          titleProps={{ style: styles.buttonText }}
          variant="tab"
        />
      </BottomSheetV2.Footer>
    </BottomSheetV2>
  );
}

/** What stands in it; on a small phone its share of the screen would hide the last term. */
const LEAST_HEIGHT = 300;
/**
 * With dynamic sizing off, this alone sets the height. A screen 700 high would give 280, so 300 is
 * used; one of 800 gives 320. It is worked out once, when the module loads, so the sheet gets the
 * same array on each render.
 */
const HEIGHTS = [Math.max(0.4 * SCREEN_HEIGHT, LEAST_HEIGHT)];

const styles = StyleSheet.create(({ colors: { brand }, spacing }) => ({
  term: { gap: 2, marginBottom: spacing.md },
  button: {
    backgroundColor: 'transparent',
    borderColor: brand.border.primary,
    height: scaleSize(36),
  },
  buttonText: { color: brand.text.primary },
}));
