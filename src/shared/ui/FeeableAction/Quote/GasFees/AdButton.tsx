import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Path } from 'react-native-svg';
import {
  Button,
  ButtonColor,
  ButtonHPaddingSize,
  ButtonSize,
  ButtonType,
  Colors,
  rem,
  type ButtonBorderRadius,
} from 'src/shared/design';
import { ScalableSvg } from '../../../ScalableSvg';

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
    <ScalableSvg size={[26, 26]}>
      <Path
        d="M10.6 8.8L17.8 13L10.6 17.2Z"
        fill={Colors.white}
        stroke={Colors.white}
        strokeWidth={2}
        strokeLinejoin="round"
      />
    </ScalableSvg>
  </View>
);

const styles = StyleSheet.create({
  // Keeps its place while the sign is away.
  button: { minWidth: rem(120), maxWidth: '100%' },
  disc: {
    width: rem(26),
    height: rem(26),
    borderRadius: rem(13),
    backgroundColor: Colors.black,
  },
});
