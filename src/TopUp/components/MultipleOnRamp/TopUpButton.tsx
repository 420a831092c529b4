import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { OS } from 'platform/os';
import type { PictureLoadEvent } from 'platform/picture/types';
import { Colors, pinkGradient, rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { imageSize } from 'src/shared/ui/FastImage/imageSize';
import type { ProviderLink } from '../../store/topUpApi';

const messages = {
  label: { id: 'TopUp.components.MultipleOnRamp.TopUpButton.label', defaultMessage: 'Top up with' },
};

// Android loads no picture into a view without a size.
const START_SIZE = OS === 'android' ? { width: 100, height: 18 } : { width: 0, height: 0 };
const LOGO_PIXELS_PER_POINT = 3;

interface Props {
  provider: ProviderLink;
  onPress: (provider: ProviderLink) => void;
  secondary?: boolean;
  testID?: string;
}

export function TopUpButton({ provider, onPress, secondary = false, testID }: Props) {
  const label = useIntl().formatMessage(messages.label);
  return (
    <TouchableOpacity
      role="button"
      aria-label={`${label} ${provider.provider}`}
      activeOpacity={0.8}
      onPress={() => onPress(provider)}
      style={styles.button}
      testID={testID}
    >
      {!secondary && <LinearGradient colors={pinkGradient} style={StyleSheet.absoluteFill} />}
      <TextStyles.CalloutL style={styles.label}>{label}</TextStyles.CalloutL>
      {!!provider.logo && <Logo key={provider.logo} uri={provider.logo} />}
    </TouchableOpacity>
  );
}

function Logo({ uri }: { uri: string }) {
  const [size, setSize] = useState(START_SIZE);

  const fit = (event: PictureLoadEvent) => {
    const { width, height } = imageSize(event);
    // iPhones load a picture anew when its view changes, only as large as that is: the first load alone tells the file's size.
    setSize((current) =>
      current === START_SIZE
        ? { width: width / LOGO_PIXELS_PER_POINT, height: height / LOGO_PIXELS_PER_POINT }
        : current,
    );
  };

  return <FastImage source={{ uri }} resizeMode="contain" onLoad={fit} style={size} />;
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rem(8),
    minHeight: rem(48),
    padding: rem(16),
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.white10,
  },
  label: { flexShrink: 1 },
});
