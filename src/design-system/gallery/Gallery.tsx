/*
 * Lays the families of controls out on one scrolling page, or a single one if the caller names it.
 * The family prop filters the table of families, and each entry left is rendered under its name,
 * inside the frame that supplies the providers. The theme switch in the header acts on the whole
 * page, so each family can be looked at in both themes.
 */
import type { ComponentType } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BsSB, H2B, SmR } from '../text/Text';
import { ThemeSwitchHandler } from '../theme/ThemeSwitchHandler';
import { useThemeToggle } from '../theme/useThemeToggle';
import { ButtonsGallery } from './ButtonsGallery';
import { CardsGallery } from './CardsGallery';
import { CodesGallery } from './CodesGallery';
import { DialogsGallery } from './DialogsGallery';
import { FeedbackGallery } from './FeedbackGallery';
import { GalleryFrame } from './GalleryFrame';
import { IconsGallery } from './IconsGallery';
import { InputsGallery } from './InputsGallery';
import { LayoutGallery } from './LayoutGallery';
import { PricesGallery } from './PricesGallery';
import { SelectionGallery } from './SelectionGallery';
import { SheetsGallery } from './SheetsGallery';
import { TabsGallery } from './TabsGallery';
import { TextGallery } from './TextGallery';
import { ThemeGallery } from './ThemeGallery';
import { ToastsGallery } from './ToastsGallery';

/** Every family of controls, by the name that the address asks for. */
const FAMILIES: Record<string, ComponentType> = {
  theme: ThemeGallery,
  text: TextGallery,
  layout: LayoutGallery,
  icons: IconsGallery,
  inputs: InputsGallery,
  codes: CodesGallery,
  selection: SelectionGallery,
  buttons: ButtonsGallery,
  toasts: ToastsGallery,
  sheets: SheetsGallery,
  dialogs: DialogsGallery,
  tabs: TabsGallery,
  feedback: FeedbackGallery,
  prices: PricesGallery,
  cards: CardsGallery,
};

/** The development page that shows every control, in the theme of choice. */
export function Gallery({ family }: { family?: string }) {
  // The switch counts as checked in the light theme, hence the negated isDark in aria-checked,
  // while its text names the theme that is on now.
  const { isDark, toggleTheme } = useThemeToggle();
  // A missing or empty family keeps every entry, in the order of the table. Otherwise the name
  // must match exactly, case included: 'codes' leaves one entry, while 'Codes' leaves none and
  // brings up the line that says so.
  const shown = Object.entries(FAMILIES).filter(([name]) => !family || name === family);

  // The frame has to enclose the families, because the sheets, toasts and dialogs among them draw
  // on the providers and hosts it mounts. The testID of each family is built from its key in the
  // table, such as 'gallery-codes', so renaming a key changes both the address and the testID.
  return (
    <GalleryFrame>
      <ScrollView style={styles.page} contentContainerStyle={styles.content} testID="gallery">
        <ThemeSwitchHandler />
        <View style={styles.header}>
          <H2B accessibilityRole="header">Gallery</H2B>
          <Pressable
            accessibilityRole="switch"
            aria-checked={!isDark}
            onPress={toggleTheme}
            style={styles.themeSwitch}
            testID="switch-theme"
          >
            <SmR>{isDark ? 'Dark' : 'Light'}</SmR>
          </Pressable>
        </View>
        {shown.length === 0 && <SmR>No family is named "{family}".</SmR>}
        {shown.map(([name, Family]) => (
          <View key={name} style={styles.family} testID={`gallery-${name}`}>
            <BsSB color="brand.text.primary">{name}</BsSB>
            <Family />
          </View>
        ))}
      </ScrollView>
    </GalleryFrame>
  );
}

/**
 * The styles are a function of the theme, so the page takes on new colours when the switch is
 * pressed.
 */
const styles = StyleSheet.create((theme) => ({
  page: { flex: 1, backgroundColor: theme.colors.main.bg.surfaceAlt },
  content: { padding: theme.spacing.lg, gap: theme.spacing['2xl'] },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  themeSwitch: {
    borderColor: theme.colors.main.text.quaternary,
    borderRadius: theme.cornerRadius.pill,
    borderWidth: 1,
    paddingHorizontal: theme.spacing.md,
    paddingVertical: theme.spacing['2xs'],
  },
  family: { gap: theme.spacing.md },
}));
