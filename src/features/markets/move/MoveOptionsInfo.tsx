/*
 * Shows a three-page explanation of straddles in a bottom sheet with buttons to go back and forth.
 * `Stages` holds the page number, from which the texts, the picture and the buttons follow. The
 * parent owns whether the sheet is open: closing the sheet, its header and the last page's button
 * all end in `hideSheet`. Nothing is kept between openings except what the parent holds.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type ColorValue, View } from 'react-native';
import { StyleSheet, useUnistyles } from 'react-native-unistyles';
import { SCREEN_WIDTH } from '@/config/layout/platformValues';
import { scaleSize } from '@/config/layout/scaleSize';
import { VantuButton, type VantuButtonProps } from '@/design-system/buttons/VantuButton';
import { AutoImage } from '@/design-system/feedback/AutoImage';
import { ArrowForwardIcon } from '@/design-system/icons/ArrowForwardIcon';
import { Flex } from '@/design-system/layout/Flex';
import { testProps } from '@/design-system/layout/testProps';
import { BottomSheetV2 } from '@/design-system/sheets/BottomSheetV2';
import { BsB, BsR } from '@/design-system/text/Text';
import { useIsDark } from '@/design-system/theme/useIsDark';
import { getMoveOptionsContent } from '../moveOptionsContent';
import { CheckCircleBorderedIcon } from './CheckCircleBorderedIcon';
import { getMoveInfoImage } from './getMoveInfoImage';

/**
 * A single snap point with dynamic sizing off gives all pages the same height. Longer texts scroll
 * in the body instead of stretching the sheet.
 */
const SHEET_HEIGHT = ['67%'];
/**
 * Has to agree with `StageNumber` and with the pages in `getMoveOptionsContent`. The casts in the
 * button handlers silence the compiler, so a mismatch would surface only when a page is looked up.
 */
const LAST_STAGE = 3;
type StageNumber = 1 | 2 | 3;

interface MoveOptionsInfoProps {
  isOpen: boolean;
  hideSheet: () => void;
}

/** Explains straddles, page by page. */
export const MoveOptionsInfo = ({ isOpen, hideSheet }: MoveOptionsInfoProps) => (
  <BottomSheetV2
    isOpen={isOpen}
    onClose={hideSheet}
    enableContentPanningGesture={false}
    enableDynamicSizing={false}
    enableHandlePanningGesture={false}
    enableOverDrag={false}
    snapPoints={SHEET_HEIGHT}
  >
    <Stages hideSheet={hideSheet} />
  </BottomSheetV2>
);
// React's developer tools show the sheet under this name instead of that of the constant.
MoveOptionsInfo.displayName = 'MoveInfoBottomSheet';

/** Built anew each time that the sheet opens, and so starts with the first page. */
function Stages({ hideSheet }: Pick<MoveOptionsInfoProps, 'hideSheet'>) {
  // Plain keys are looked up in `markets`; the button titles carry the prefix `common:` to reach
  // the shared texts.
  const { t } = useTranslation('markets');
  const isDark = useIsDark();
  // Stays within 1 to 3 because of the buttons: the one going back exists only above 1, and the
  // other closes the sheet at 3 instead of adding 1. From 2, next leads to 3, where its title
  // becomes that of finishing and its arrow disappears.
  const [stage, setStage] = useState<StageNumber>(1);
  // `subTitle` and `description` are matched by index, and a line without a subtitle shows its
  // text alone. Lines also serve as React keys, so no two on a page may be equal.
  const { title, subTitle, description } = getMoveOptionsContent(t)[stage];
  const isLast = stage === LAST_STAGE;

  return (
    <>
      <BottomSheetV2.Header
        onClose={hideSheet}
        title={
          <BsB style={styles.title} {...testProps('move-info-title')}>
            {title}
          </BsB>
        }
      />
      <BottomSheetV2.Body scrollEnabled>
        <AutoImage
          resizeMode="contain"
          source={getMoveInfoImage(isDark, stage)}
          style={styles.image}
          {...testProps('move-info-image')}
        />
        <View style={styles.description} {...testProps('move-info-description')}>
          {description.map((line, index) => (
            <Flex key={line} flexGap="sm1">
              <CheckCircleBorderedIcon color={styles.tick.color} />
              <BsR style={styles.line} {...testProps(`move-info-description-${index}`)}>
                {subTitle[index] && (
                  <BsB {...testProps(`move-info-subTitle-${index}`)}>{subTitle[index]}</BsB>
                )}
                {line}
              </BsR>
            </Flex>
          ))}
        </View>
      </BottomSheetV2.Body>
      <BottomSheetV2.Footer style={styles.footer}>
        {stage > 1 && (
          <StageButton
            accessoryLeft={(isPressed) => <Arrow isPressed={isPressed} isBack />}
            onPress={() => setStage((stage - 1) as StageNumber)}
            testID="move-prev-info"
            title={t('common:previous')}
          />
        )}
        <StageButton
          accessoryRight={isLast ? undefined : (isPressed) => <Arrow isPressed={isPressed} />}
          onPress={isLast ? hideSheet : () => setStage((stage + 1) as StageNumber)}
          testID="move-next-info"
          title={t(isLast ? 'common:finish' : 'common:next')}
        />
      </BottomSheetV2.Footer>
    </>
  );
}

/**
 * The wrapping view takes an equal share of the footer: the whole width on the first page, half of
 * it, less the gap, when there are two buttons. Props are spread last, so a caller can replace any
 * default, including the style for dark mode.
 */
function StageButton(props: VantuButtonProps) {
  const isDark = useIsDark();
  return (
    <View style={styles.button}>
      <VantuButton
        block
        size="medium"
        style={isDark && styles.darkButton}
        type="secondary"
        {...props}
      />
    </View>
  );
}

/**
 * Takes `isPressed` from the button, so that the arrow changes colour while a finger is down.
 */
function Arrow({ isPressed, isBack = false }: { isPressed: boolean; isBack?: boolean }) {
  const { brand, main } = useUnistyles().theme.colors;
  const color: ColorValue = isPressed ? main.text.onBg : brand.text.primary;
  // There is one drawing for both directions; a horizontal scale of -1 mirrors it to point back.
  return <ArrowForwardIcon color={color} style={isBack && { transform: [{ scaleX: -1 }] }} />;
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  title: { flex: 1, textAlign: 'center' },
  image: {
    alignSelf: 'center',
    height: scaleSize(150, 'height'),
    marginVertical: spacing.lg,
    width: scaleSize(SCREEN_WIDTH - 24),
    maxWidth: '100%',
  },
  description: { alignSelf: 'center', gap: spacing.lg, marginTop: spacing.lg, width: '90%' },
  tick: { color: colors.positive.bg.primary },
  line: { flex: 1 },
  footer: { flexDirection: 'row', gap: spacing.md },
  button: { flex: 1 },
  darkButton: { backgroundColor: colors.main.bg.primary, borderColor: 'transparent' },
}));
