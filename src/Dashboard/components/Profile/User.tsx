/*
 * Shows an account's avatar with the username centred below it. The account comes in as a prop, so
 * nothing is read from the store here.
 */
import { StyleSheet, View } from 'react-native';
import type { AccountRecord } from 'src/shared/api/appApi';
import { rem, TextStyles } from 'src/shared/design';
import { profileScreen } from 'src/shared/testIds';
import { UserAvatar } from 'src/shared/ui/UserAvatar/UserAvatar';

export const User = ({ account }: { account: AccountRecord }) => (
  <View style={styles.user}>
    <UserAvatar user={account} size={rem(100)} isGradientBackground />
    <TextStyles.TitleL style={styles.name} testID={profileScreen.username}>
      {account.username}
    </TextStyles.TitleL>
  </View>
);

/**
 * The name is held to the width of the column, so a long one wraps.
 */
const styles = StyleSheet.create({
  user: { alignItems: 'center', gap: rem(12) },
  name: { textAlign: 'center', maxWidth: '100%' },
});
