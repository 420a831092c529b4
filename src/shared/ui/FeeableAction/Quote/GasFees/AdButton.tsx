import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Button,
  ButtonColor,
  ButtonHPaddingSize,
  ButtonSize,
  ButtonType,
  Colors,
  Icon,
  IconType,
  rem,
  type ButtonBorderRadius,
} from 'src/shared/design';

interface Props {
  borderRadius: ButtonBorderRadius;
  /** The ad is on its way. Another press then gives it up. */
  loading: boolean;
  disabled: boolean;
  onPress: () => void;
  children: ReactNode;
  testID: string;
}

/** Offers a lower fee for watching an ad. */
export const AdButton = ({ loading, ...props }: Props) => (
  <Button
    {...props}
    type={loading ? ButtonType.SECONDARY : ButtonType.PRIMARY}
    size={ButtonSize.SMALL}
    color={ButtonColor.WHITE}
    hPaddingSize={ButtonHPaddingSize.SMALL}
    loading={loading}
    icon={loading ? undefined : <PlaySign />}
    style={styles.button}
  />
);

const PlaySign = () => (
  <View style={styles.disc}>
    <View style={styles.sign}>
      <Icon type={IconType.ARROW_GROWTH_UP} color={Colors.white} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  // Keeps its place while the sign is away.
  button: { minWidth: rem(120) },
  disc: {
    width: rem(26),
    height: rem(26),
    borderRadius: rem(13),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black,
  },
  sign: { transform: [{ rotate: '90deg' }] },
});
