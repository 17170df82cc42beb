/*
 * Collects what the user must say about another person who will operate the account: a name, a
 * relationship and an agreement to the printed terms. Each answer goes straight into the shared
 * store, and the screen renders again from there. The relationship is picked in the RelationShip
 * sheet, which writes to the same store, so nothing is handed back when it closes. Next stays
 * disabled until isOperatorKnown accepts the answers together, and then moves on to the income
 * step.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { AngleDownIcon } from '@/design-system/icons/AngleDownIcon';
import { TextInputBasic } from '@/design-system/inputs/TextInputBasic';
import { textFieldStyles } from '@/design-system/inputs/textFieldStyles';
import { Checkbox } from '@/design-system/selection/Checkbox';
import { BsR, SmR } from '@/design-system/text/Text';
import { isOperatorKnown } from './declaration';
import { ForwardButton } from './ForwardButton';
import { ISBodyWrapper } from './ISBodyWrapper';
import { RelationShip } from './RelationShip';
import { type Answers, OTHER, useSourceIncomeStore } from './sourceIncomeStore';
import { INCOME_SOURCE_STEPS, useStep } from './steps';
import { OTHER_INCOME_TERMS, SOURCE_INCOME_TEXT } from './texts';

/** Names the person who trades for the user. */
export function OtherOperator() {
  // Taken without a selector, so every change in the store renders this screen again. The disabled
  // state of Next depends on that, as it is worked out from several answers at once.
  const answers = useSourceIncomeStore();
  const { goTo } = useStep();
  // Only the visibility of the sheet is local. The choice itself lives in the store, so closing
  // the sheet loses nothing.
  const [isChoosing, setIsChoosing] = useState(false);
  const relationship = relationshipText(answers);
  const isAgreed = answers.authorisedPersonAgreement;

  return (
    <>
      <ISBodyWrapper
        button={
          <ForwardButton
            disabled={!isOperatorKnown(answers)}
            onPress={() => goTo(INCOME_SOURCE_STEPS.INCOME_HANDLER)}
            title={SOURCE_INCOME_TEXT.NEXT}
          />
        }
        description={OTHER_INCOME_TERMS.HEADING}
      >
        <View style={styles.terms}>
          <SmR>{OTHER_INCOME_TERMS.POINT_1}</SmR>
          <SmR>{OTHER_INCOME_TERMS.POINT_2}</SmR>
          <SmR>{OTHER_INCOME_TERMS.POINT_3}</SmR>
          <SmR color="main.text.secondary" style={styles.paragraph}>
            {OTHER_INCOME_TERMS.DESC_1}
          </SmR>
        </View>
        <TextInputBasic
          autoComplete="off"
          keepBlanks
          onChangeText={answers.setAuthorisedPersonName}
          placeholder={SOURCE_INCOME_TEXT.AUTHORISED_PERSON_NAME}
          testID="other-operator-name"
          value={answers.authorisedPersonName}
        />
        <Pressable
          accessibilityRole="button"
          onPress={() => setIsChoosing(true)}
          style={[
            textFieldStyles.basicInputContainer,
            textFieldStyles.containerHeightMd,
            styles.selector,
          ]}
          testID="relationship-selector"
        >
          <BsR
            color={relationship ? 'main.text.primary' : 'main.text.secondary'}
            style={styles.relationship}
            truncate
          >
            {relationship || SOURCE_INCOME_TEXT.RELATIONSHIP_WITH_AUTHORISED_PERSON}
          </BsR>
          <AngleDownIcon size="sm" />
        </Pressable>
        <Checkbox
          accessibilityLabel={OTHER_INCOME_TERMS.AGGREMENT_TEXT}
          checked={isAgreed}
          hitSlop={12}
          label={OTHER_INCOME_TERMS.AGGREMENT_TEXT}
          onPress={() => answers.setAuthorisedPersonAgreement(!isAgreed)}
          testID="authorised-person-agreement"
          useTick
        />
      </ISBodyWrapper>
      <RelationShip showRelation={isChoosing} toggleRelation={() => setIsChoosing(false)} />
    </>
  );
}

/**
 * The user's own words count only while OTHER is chosen: 'other' with 'Cousin' gives 'other:
 * Cousin', while 'spouse' gives 'Spouse' even if 'Cousin' is still in the store.
 */
function relationshipText({ authorisedPersonRelationship, otherRelationship }: Answers) {
  // Before the first choice the relationship is an empty object. The label then falls back to an
  // empty string, which makes the selector show its placeholder in the secondary colour.
  const { label = '', value } = authorisedPersonRelationship;
  return value === OTHER ? `other: ${otherRelationship}` : label;
}

const styles = StyleSheet.create(({ spacing }) => ({
  terms: { gap: spacing['2xs'] },
  paragraph: { marginTop: spacing.sm },
  selector: { gap: spacing.sm },
  // In line with the text of the field above.
  relationship: { flex: 1, paddingLeft: 4 },
}));
