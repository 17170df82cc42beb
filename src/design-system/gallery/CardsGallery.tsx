/*
 * Shows cards, banners, headers, the search box and the carousels with sample content, each under
 * a name that says what to look for. Most samples are fixed, and their close and cancel handlers
 * do nothing. Two pieces of state make the interactive ones visible: the names of the carousel and
 * of the synced rows contain the current item and the number of presses, so a gesture can be
 * checked by reading the text above it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useUnistyles } from 'react-native-unistyles';
import { IconButton } from '../buttons/IconButton';
import { Card } from '../cards/Card';
import { CommonBanner } from '../cards/CommonBanner';
import { InfoCard } from '../cards/InfoCard';
import { TextWithIcon } from '../cards/TextWithIcon';
import { HorizontalParallaxCarousel } from '../carousel/HorizontalParallaxCarousel';
import { PressableForSwipe } from '../carousel/PressableForSwipe';
import { SyncedScrollView } from '../carousel/SyncedScrollView';
import { Header } from '../header/Header';
import { SearchBox } from '../header/SearchBox';
import { AngleRightIcon } from '../icons/AngleRightIcon';
import { CautionIcon } from '../icons/CautionIcon';
import { CloseIcon } from '../icons/CloseIcon';
import { InfoIcon } from '../icons/InfoIcon';
import { BsR, LgB, SmR } from '../text/Text';
import { Sample } from './Sample';

/**
 * `as const` keeps the exact names as types instead of widening them to string. Each entry draws
 * the same card, so the samples differ in the background alone, and it serves as the key.
 */
const BACKGROUNDS = [
  'componentBackground',
  'appBackground',
  'infoBackground',
  'infoCard',
  'warnBackground',
] as const;
/**
 * Kept outside the component, so the carousel gets the same array at each draw. The position in it
 * matters: the name of the sample looks up the snapped index, where 2 gives SOL.
 */
const COINS = ['BTC', 'ETH', 'SOL', 'XRP'];
/**
 * Runs from 90,000 at index 0 to 113,000 at index 23. The texts are unique and serve as keys
 * within a row.
 */
const STRIKES = Array.from({ length: 24 }, (_, index) => `${90 + index},000`);

/**
 * The two synced rows have different lengths on purpose of their keys: `strikes.length` gives 24
 * and 12, and two rows of equal length would clash. Their `id` of 0 or 1 goes into the test ids
 * too, because the shorter row repeats the first twelve strikes, 90,000 to 101,000:
 * `strike-0-95,000` and `strike-1-95,000` stay apart.
 */
export function CardsGallery() {
  const { theme } = useUnistyles();
  // One counter for the first search box and for the strikes of both rows. A press on any of them
  // raises it by one and draws the gallery again.
  const [presses, setPresses] = useState(0);
  // Starts at the first coin. `setSnapped` is handed over as the callback itself, so the
  // carousel's argument becomes the index.
  const [snapped, setSnapped] = useState(0);
  // Built during the draw because its colour follows the active theme. Within one draw the strikes
  // of both rows, 24 + 12 = 36, share this object.
  const frame = { backgroundColor: theme.colors.main.bg.secondary, padding: 8 };
  return (
    <View style={{ gap: theme.spacing.md }}>
      <Sample name="Header: close, back with border and accessory, no button">
        <Header onCancel={() => undefined} title="Preferences" />
        <Header
          accessoryRight={<IconButton icon={<InfoIcon size="sm" />} testID="header-info" />}
          cancelIconType="arrow"
          enableBorder
          onCancel={() => undefined}
          title="Statement of the financial year 2026"
          titleProps={{ truncate: true }}
        />
        <Header hideIcon titleComponent={<LgB style={{ textAlign: 'center' }}>Own title</LgB>} />
      </Sample>
      <Sample name="SearchBox, alone and with accessories">
        <SearchBox onSearchBoxPress={() => setPresses(presses + 1)} />
        <SearchBox accessoryLeft={InfoIcon} accessoryRight={<CloseIcon size="sm" />} />
      </Sample>
      {BACKGROUNDS.map((background) => (
        <Sample key={background} name={`Card, ${background}`}>
          <Card backgroundColor={background} stretch>
            <Card.Title
              accessoryRight={<IconButton icon={<CloseIcon size="xs" />} testID="card-close" />}
              icon={<CautionIcon />}
              title="Market orders may slip away in this contract"
            />
            <Card.Content alignWithIconTitle shrink>
              <SmR>The price may move by more than 5 % before this order is filled.</SmR>
            </Card.Content>
          </Card>
        </Sample>
      ))}
      <Sample name="InfoCard: warning, error">
        <InfoCard infoText="Add a phone number to receive codes by SMS too, should you lose access to your inbox." />
        <InfoCard iconColor="error" infoText="Price band: 95,000.0 to 99,500.0" />
      </Sample>
      <Sample name="CommonBanner: warning with a close button, own colours">
        <CommonBanner
          handleClose={() => undefined}
          leftIcon={<CautionIcon />}
          rightIcon={<CloseIcon size="xs" />}
          subTitle="Trading will be disabled from 10:00 to 12:30 on 24 Dec."
          textColor="warning.text.onMuted"
          title="Scheduled maintenance"
        />
        <View style={{ height: 8 }} />
        <CommonBanner
          backgroundColor={theme.colors.accentBlue.bg.muted}
          borderColor={theme.colors.accentBlue.border.muted}
          leftIcon={<InfoIcon size="sm" />}
          title="Verify your identity to trade"
        />
      </Sample>
      <Sample name="TextWithIcon">
        <TextWithIcon
          iconRight={<AngleRightIcon />}
          text="Your bank is still at work on this deposit: it can take until tomorrow"
        />
        <TextWithIcon
          iconLeft={<InfoIcon size="xs" />}
          text="Failed"
          textProps={{ color: 'error' }}
        />
      </Sample>
      <Sample name={`HorizontalParallaxCarousel, at rest on ${COINS[snapped]}`}>
        <HorizontalParallaxCarousel
          data={COINS}
          onSnapToItem={setSnapped}
          renderItem={({ item }) => (
            <Card
              backgroundColor={item === 'BTC' ? 'infoCard' : 'infoBackground'}
              style={{ alignItems: 'center', height: 150, justifyContent: 'center' }}
            >
              <LgB>{item}</LgB>
            </Card>
          )}
        />
      </Sample>
      <Sample name={`SyncedScrollView, and PressableForSwipe pressed ${presses} times`}>
        {[STRIKES, STRIKES.slice(0, 12)].map((strikes, id) => (
          <SyncedScrollView key={strikes.length} horizontal id={id} testID={`synced-${id}`}>
            {strikes.map((strike) => (
              <PressableForSwipe
                key={strike}
                onPress={() => setPresses(presses + 1)}
                style={frame}
                testID={`strike-${id}-${strike}`}
                touchOpacity
              >
                <BsR>{strike}</BsR>
              </PressableForSwipe>
            ))}
          </SyncedScrollView>
        ))}
      </Sample>
    </View>
  );
}
