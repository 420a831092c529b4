/*
 * Sets the players' avatars and their number above a fixed caption; it takes no props, as Players
 * reads the pool itself.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Players } from '../../shared/Players';

const messages = {
  heading: {
    id: 'Trivia.components.Trivia.Card.Members.messages.heading',
    defaultMessage: 'Participants in this TRIVIA',
  },
};

/**
 * Players returns a fragment, so its avatars and its number are spaced and centred by this column.
 */
export const Members = () => (
  <View style={styles.column}>
    <Players />
    <TextStyles.FootnoteCaps style={styles.heading}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.FootnoteCaps>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: rem(4) },
  heading: { textAlign: 'center', color: Colors.white60 },
});
