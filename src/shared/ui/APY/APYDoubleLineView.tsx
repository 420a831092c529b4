import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { textAlign } from 'platform/textAlign';
import { TextStyles, rem } from 'src/shared/design';
import { homeScreen } from 'src/shared/testIds';

const messages = {
  value: { id: 'shared.ui.APY.APYDoubleLineView.value', defaultMessage: '{value, number, ::.}' },
  percentSymbol: { id: 'shared.ui.APY.APYDoubleLineView.percentSymbol', defaultMessage: '%' },
  perYear: { id: 'shared.ui.APY.APYDoubleLineView.perYear', defaultMessage: 'per year' },
  upTo: { id: 'shared.ui.APY.APYDoubleLineView.upTo', defaultMessage: 'up{br}to' },
};

/** A yearly rate in percent as a headline. */
export const APYDoubleLineView = ({ apyValue, upTo }: { apyValue: number; upTo?: boolean }) => (
  <View style={styles.row} testID={homeScreen.apyDoubleLineView}>
    {upTo && (
      <TextStyles.TitleL allowFontScaling={false} style={styles.upTo}>
        <FormattedMessage {...messages.upTo} />
      </TextStyles.TitleL>
    )}
    <TextStyles.LabelAPY allowFontScaling={false}>
      <FormattedMessage {...messages.value} values={{ value: apyValue }} />
    </TextStyles.LabelAPY>
    <View style={styles.unit}>
      <TextStyles.CardL allowFontScaling={false} style={styles.percent}>
        <FormattedMessage {...messages.percentSymbol} />
      </TextStyles.CardL>
      <TextStyles.BodyM numberOfLines={1} maxFontSizeMultiplier={1.2}>
        <FormattedMessage {...messages.perYear} />
      </TextStyles.BodyM>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: rem(4) },
  upTo: { ...textAlign.end, lineHeight: rem(28), marginEnd: rem(2) },
  unit: { flexShrink: 1, alignItems: 'flex-start' },
  // With the words below it, it is as high as the figure.
  percent: { fontSize: rem(44), lineHeight: rem(44) },
});
