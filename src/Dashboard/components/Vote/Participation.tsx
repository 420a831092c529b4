import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { UserPreview } from 'src/shared/api/userPreview';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { Faces } from './Faces';

interface Props {
  messages: Record<'heading' | 'usersAmount' | 'users', MessageDescriptor>;
  /** The number of all who have voted. */
  amount: number;
  users: UserPreview[];
}

/** How many have voted, with the faces of some. */
export const Participation = ({ messages, amount, users }: Props) => (
  <View style={styles.block}>
    <TextStyles.Footnote style={styles.heading}>
      <FormattedMessage {...messages.heading} />
    </TextStyles.Footnote>
    <View style={styles.row}>
      <TextStyles.TitleM style={styles.dim}>
        <FormattedMessage {...messages.usersAmount} values={{ amount }} />
      </TextStyles.TitleM>
      <Faces users={users} displayCount={5} />
      <TextStyles.CalloutM style={styles.dim}>
        <FormattedMessage {...messages.users} values={{ amount }} />
      </TextStyles.CalloutM>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: rem(8) },
  heading: { textAlign: 'center', color: Colors.white60 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rem(8) },
  dim: { color: Colors.white60 },
});
