/*
 * Fills the Offer layout for the steps category when the user has no active step jar. It differs
 * from CategoryEmpty in its painted pill, its title of its own above the lead-in, and a button in
 * place of the footnote. The rate comes from the step jar hook instead of a search through the
 * category's products.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet } from 'react-native';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { looks, YELLOW } from '../../../shared/looks';
import { useStepperJarMaxApy } from '../../../../hooks/useStepperJar';
import { JarProductCategory } from '../../../../model/records';
import {
  Button,
  ButtonBorderRadius,
  ButtonHPaddingSize,
  ButtonSize,
  Colors,
  Icon,
  IconFilling,
  IconType,
  rem,
  TextStyles,
} from 'src/shared/design';
import { Painted } from 'src/shared/ui/Painted';
import { Offer, pillStyle } from './Offer';

/**
 * The rate is rounded to a whole number before the literal percent sign, so 19.6 reads 20%.
 */
const messages = {
  new: { id: 'Grow.components.GrowV2.JarsCategories.Zero.StepperEmpty.new', defaultMessage: 'New' },
  title: { id: 'Grow.components.GrowV2.JarsCategories.Zero.StepperEmpty.title', defaultMessage: 'Stepper' },
  heading: {
    id: 'Grow.components.GrowV2.JarsCategories.Zero.StepperEmpty.heading',
    defaultMessage: 'Earn up to',
  },
  apy: {
    id: 'Grow.components.GrowV2.JarsCategories.Zero.StepperEmpty.apy',
    defaultMessage: '{apy, number, ::.}%',
  },
  cta: { id: 'Grow.components.GrowV2.JarsCategories.Zero.StepperEmpty.cta', defaultMessage: 'Start growing' },
};

/**
 * Card passes as onStart the same handler that it runs for a press on the card itself. The button
 * and the rest of the card therefore track the same event and lead to the same page, and a change
 * to that handler affects both.
 */
export const StepperEmpty = ({ onStart }: { onStart: () => void }) => (
  <Offer
    category={JarProductCategory.STEPPER}
    pill={
      <Painted paint={YELLOW} style={pillStyle}>
        <Icon type={IconType.SPARK} filling={IconFilling.FILLED} color={Colors.darkPurple} />
        <TextStyles.CalloutM style={looks.dark}>
          <FormattedMessage {...messages.new} />
        </TextStyles.CalloutM>
      </Painted>
    }
    rate={<FormattedMessage {...messages.apy} values={{ apy: useStepperJarMaxApy() }} />}
    footer={
      <Button
        size={ButtonSize.SMALL}
        borderRadius={ButtonBorderRadius.ROUNDED_12}
        hPaddingSize={ButtonHPaddingSize.SMALL}
        onPress={onStart}
        style={styles.button}
      >
        <FormattedMessage {...messages.cta} />
      </Button>
    }
  >
    <FittedLine as={TextStyles.CalloutL} style={looks.centred}>
      <FormattedMessage {...messages.title} />
    </FittedLine>
    <TextStyles.Footnote style={looks.centredDim}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.Footnote>
  </Offer>
);

/**
 * Offer centres its children, so without the stretch the button would be only as wide as its
 * label. The margin of 4 adds to the padding of 6 in Offer, which leaves 10 on each side.
 */
const styles = StyleSheet.create({ button: { alignSelf: 'stretch', marginHorizontal: rem(4) } });
