import { FormattedMessage } from 'react-intl';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { jarCreation } from 'src/shared/testIds';
import { looks } from './looks';
import { linkTo } from './textChunks';

const messages = {
  title: {
    id: 'Grow.components.shared.GrowTnC.title',
    defaultMessage: 'By continuing, I agree to the associated <Terms>terms</Terms>.',
  },
};

export function GrowTnC({ style }: { style?: StyleProp<ViewStyle> }) {
  const { growTerms } = useInternalLinks();
  return (
    <View style={[styles.box, style]}>
      <TextStyles.Footnote style={looks.centredDim} testID={jarCreation.caption}>
        <FormattedMessage {...messages.title} values={{ Terms: linkTo(growTerms) }} />
      </TextStyles.Footnote>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: rem(12) },
});
