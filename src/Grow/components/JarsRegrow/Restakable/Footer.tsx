import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Colors, Icon, IconType, rem, TextStyles } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';

const messages = {
  title: { id: 'Grow.components.JarsRegrow.Restakable.Footer.title', defaultMessage: 'Jar breakdown' },
  hide: { id: 'Grow.components.JarsRegrow.Restakable.Footer.hide', defaultMessage: 'Hide' },
};

export const Footer = ({ expanded, onPress }: { expanded: boolean; onPress: () => void }) => (
  <TouchableOpacity role="button" aria-expanded={expanded} onPress={onPress} style={styles.strip}>
    <TextStyles.CalloutM testID={jarCreation.footerTitle}>
      <FormattedMessage {...(expanded ? messages.hide : messages.title)} />
    </TextStyles.CalloutM>
    <Icon type={expanded ? IconType.CHEVERON_UP : IconType.CHEVERON_DOWN} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(6),
    minHeight: rem(44),
    backgroundColor: Colors.darkPurple60,
  },
});
