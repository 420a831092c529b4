import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { TextStyles, rem } from 'src/shared/design';
import type { AvatarUser } from './getUsername';
import { UserAvatar } from './UserAvatar';

interface Props {
  users: (AvatarUser & { id: string })[];
  displayCount: number;
  /** How wide an avatar is without its ring, in design units. */
  size: number;
  borderColor: string;
  /** One more circle, with a text such as "+7". */
  tail?: { text: string; color: string; background: string };
  style?: StyleProp<ViewStyle>;
}

/** A row of avatars, each over the one before. */
export function AvatarsStack({ users, displayCount, size, borderColor, tail, style }: Props) {
  const side = rem(size + 4);
  const overlap = rem(size / 2 + (tail?.text ? 2 : -2));
  const circle = (index: number, backgroundColor: string) => [
    styles.circle,
    {
      width: side,
      height: side,
      borderRadius: side / 2,
      backgroundColor,
      marginStart: index > 0 ? -overlap : 0,
    },
  ];
  const shown = users.slice(0, displayCount);

  return (
    <View style={[styles.row, style]}>
      {shown.map((user, index) => (
        <View key={user.id} style={circle(index, borderColor)}>
          <UserAvatar user={user} size={rem(size)} />
        </View>
      ))}
      {!!tail?.text && (
        <View style={circle(shown.length, tail.background)}>
          <TextStyles.CalloutM allowFontScaling={false} style={{ color: tail.color }}>
            {tail.text}
          </TextStyles.CalloutM>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  circle: { alignItems: 'center', justifyContent: 'center' },
});
