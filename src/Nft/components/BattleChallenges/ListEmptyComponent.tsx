/*
 * Tells a player without battles what the log is for, in the middle of the space the list leaves
 * it.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, rem, TextStyles } from 'src/shared/design';

const messages = {
  title: {
    id: 'Nft.components.BattleChallenges.ListEmptyComponent.title',
    defaultMessage:
      'This is where you can manage your Friends Battles, see your results, send battles to a different user, or cancel pending battles',
  },
};

export const ListEmptyComponent = () => (
  <View style={styles.place}>
    <TextStyles.BodyM style={styles.text}>
      <FormattedMessage {...messages.title} />
    </TextStyles.BodyM>
  </View>
);

/**
 * The flex works only inside a parent with height to spare, which BattleList provides through
 * flexGrow.
 */
const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center' },
  text: { marginHorizontal: rem(32), color: Colors.white30, textAlign: 'center' },
});
