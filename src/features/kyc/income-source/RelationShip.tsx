/*
 * Offers the possible relationships in a bottom sheet and stores the tapped one at once, before
 * Continue is pressed. Choosing OTHER makes the sheet taller and adds a field for the user's own
 * words, which is stored separately. Continue and dismissing the sheet both just call
 * toggleRelation, so neither of them confirms or undoes a choice.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { SCREEN_HEIGHT } from '@/config/layout/platformValues';
import { TextInputBasic } from '@/design-system/inputs/TextInputBasic';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { BsSB } from '@/design-system/text/Text';
import { isRelationshipNamed } from './declaration';
import { ForwardButton } from './ForwardButton';
import { SIRadioButton } from './SIRadioButton';
import { OTHER, useSourceIncomeStore } from './sourceIncomeStore';
import { SOURCE_INCOME_TEXT } from './texts';

/**
 * The whole option is stored: the label is what the selector displays, and the value is what
 * declarationOf sends as the relation. OTHER is the exception, as the typed text is sent in its
 * place.
 */
const AUTHORISED_PERSON_RELATIONSHIP = [
  { value: 'spouse', label: 'Spouse' },
  { value: 'parent', label: 'Parent' },
  { value: 'child', label: 'Child' },
  { value: 'businessPartner', label: 'Business Partner' },
  { value: OTHER, label: 'Other' },
];

/** Small phones need more than their share for all options, and for the field below them. */
const LEAST_HEIGHT = 350;
/**
 * Added to the least height while the text field shows. On a screen 700 high, 0.53 gives 371, so
 * the sheet gets 400; without the field 0.45 gives 315, so it gets 350.
 */
const FIELD_HEIGHT = 50;

interface RelationShipProps {
  showRelation: boolean;
  /**
   * Has to close the sheet, whatever the name suggests: it serves both as onClose and as the
   * action of Continue.
   */
  toggleRelation: () => void;
}

/** What the authorised person is to the user. */
export function RelationShip({ showRelation, toggleRelation }: RelationShipProps) {
  const answers = useSourceIncomeStore();
  // Undefined until something is chosen. isRelationshipNamed accepts that, so Continue is enabled
  // and merely closes the sheet; isOperatorKnown is what holds the user back on the screen below.
  const { value: chosen } = answers.authorisedPersonRelationship;
  const isOther = chosen === OTHER;
  return (
    <BottomSheet
      isOpen={showRelation}
      onClose={toggleRelation}
      showHeader={false}
      sliderMaxHeight={
        isOther
          ? Math.max(SCREEN_HEIGHT * 0.53, LEAST_HEIGHT + FIELD_HEIGHT)
          : Math.max(SCREEN_HEIGHT * 0.45, LEAST_HEIGHT)
      }
    >
      <View style={styles.title}>
        <BsSB>{SOURCE_INCOME_TEXT.RELATIONSHIP_WITH_AUTHORISED_PERSON}</BsSB>
      </View>
      <View accessibilityRole="radiogroup">
        {AUTHORISED_PERSON_RELATIONSHIP.map((option) => (
          <SIRadioButton
            key={option.value}
            isSelected={chosen === option.value}
            onPress={() => answers.setAuthorisedPersonRelationship(option)}
            testID={option.value}
            title={option.label}
          />
        ))}
      </View>
      {isOther && (
        <TextInputBasic
          bottomSheetTextEnabled
          keepBlanks
          onChangeText={answers.setOtherRelationship}
          placeholder={SOURCE_INCOME_TEXT.ENTER_RELATIONSHIP}
          setForceValue
          testID="otherRelationship"
          value={answers.otherRelationship}
        />
      )}
      <View style={styles.button}>
        <ForwardButton
          disabled={!isRelationshipNamed(answers)}
          onPress={toggleRelation}
          title={SOURCE_INCOME_TEXT.CONTINUE}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  title: {
    alignItems: 'center',
    borderBottomColor: colors.divider.primary,
    borderBottomWidth: 1,
    paddingBottom: spacing.md,
    paddingTop: spacing.lg,
  },
  button: { marginBottom: spacing.lg, marginTop: 'auto' },
}));
