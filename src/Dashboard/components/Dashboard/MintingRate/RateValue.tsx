/*
 * Lays out an equation in one row: one token, an equals sign, then its price in steps or in
 * dollars. The `isSteps` flag decides both whether the steps icon precedes the figure and which
 * number format is used, so the two can't disagree.
 */
import { FormattedMessage, useIntl } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Path, type SvgProps } from 'react-native-svg';
import { stepsSign } from 'libs/design-kit/icons/signs';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { homeScreen } from 'src/shared/testIds';
import { ScalableSvg } from 'src/shared/ui/ScalableSvg';

/**
 * Steps keep two decimals and dollars six, as a token's dollar price may be very small. In
 * English, 3512.5 steps reads "3,512.50" and 0.0123 dollars reads "$0.012300".
 */
const messages = {
  rate: { id: 'Dashboard.components.Dashboard.MintingRate.RateValue.rate', defaultMessage: '{roziv}1' },
  steps: { id: 'Dashboard.components.Dashboard.MintingRate.RateValue.steps', defaultMessage: 'steps' },
  equal: { id: 'Dashboard.components.Dashboard.MintingRate.RateValue.equal', defaultMessage: '=' },
  stepsValue: {
    id: 'Dashboard.components.Dashboard.MintingRate.RateValue.stepsValue',
    defaultMessage: '{value, number, ::.00}',
  },
  usdValue: {
    id: 'Dashboard.components.Dashboard.MintingRate.RateValue.usdValue',
    // eslint-disable-next-line no-template-curly-in-string -- A dollar sign before the figure.
    defaultMessage: '${value, number, ::.000000}',
  },
};

interface Props {
  value: number;
  /** The rate is in steps, not in dollars. */
  isSteps: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What one token costs. */
export const RateValue = ({ value, isSteps, style }: Props) => (
  <View style={[styles.row, style]} testID={homeScreen.rateValueContainer}>
    <TextStyles.CalloutM allowFontScaling={false} testID={homeScreen.roziv}>
      <FormattedMessage {...messages.rate} />
    </TextStyles.CalloutM>
    <TextStyles.CalloutM allowFontScaling={false} style={styles.equal} testID={homeScreen.rateValueEqual}>
      <FormattedMessage {...messages.equal} />
    </TextStyles.CalloutM>
    {isSteps && (
      <StepsIconSmall width={rem(14)} height={rem(14)} style={styles.steps} testID={homeScreen.stepsIcon} />
    )}
    <TextStyles.CalloutM allowFontScaling={false} testID={homeScreen.rateValue}>
      <FormattedMessage {...(isSteps ? messages.stepsValue : messages.usdValue)} values={{ value }} />
    </TextStyles.CalloutM>
  </View>
);

/**
 * The icon stands where the word would, so it carries "steps" as its label for screen readers. The
 * path is scaled before it is moved, which puts the offsets in units of the 16 by 16 box: a path
 * point at (50, 50) lands on (9.5, 8).
 */
const StepsIconSmall = (props: SvgProps) => (
  <ScalableSvg size={[16, 16]} aria-label={useIntl().formatMessage(messages.steps)} {...props}>
    <Path d={stepsSign.path} fill={Colors.white} transform="translate(2.5 1) scale(0.14)" />
  </ScalableSvg>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  equal: { marginHorizontal: rem(2) },
  steps: { marginEnd: rem(1) },
});
