import { useId } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { FeColorMatrix, Filter, Image, Svg } from 'react-native-svg';
import type { GrowthOptionRecord } from '../../../../flags';
import { Colors, TextStyles, rem } from 'src/shared/design';
import { openUrl } from 'src/shared/links/openUrl';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { PressableScale } from 'src/shared/ui/PressableScale';

const messages = {
  description: {
    id: 'RewardsHub.Grow.components.Grow.GrowthOptions.GrowthOption.description',
    defaultMessage: 'Earn up to {maxApy, number}%',
  },
};

export const GrowthOption = ({ title, maxApy, available, img, url }: GrowthOptionRecord) => (
  <PressableScale delayAnimation disabled={!available} onPress={() => void openUrl(url)} style={styles.card}>
    {available ? (
      <FastImage source={{ uri: img }} style={StyleSheet.absoluteFill} />
    ) : (
      <GreyPicture uri={img} />
    )}
    <View style={styles.texts}>
      <TextStyles.CalloutL numberOfLines={2}>{title}</TextStyles.CalloutL>
      <TextStyles.Footnote numberOfLines={2} style={styles.description}>
        <FormattedMessage {...messages.description} values={{ maxApy }} />
      </TextStyles.Footnote>
    </View>
  </PressableScale>
);

/** A drawing, since the views of an iPhone have no grey filter. */
function GreyPicture({ uri }: { uri: string }) {
  const id = useId();
  return (
    <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Filter id={id}>
        <FeColorMatrix type="saturate" values="0" />
      </Filter>
      <Image
        href={{ uri }}
        width="100%"
        height="100%"
        preserveAspectRatio="xMidYMid slice"
        filter={`url(#${id})`}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  card: {
    flexBasis: '50%',
    flexShrink: 1,
    aspectRatio: 1,
    borderRadius: rem(16),
    overflow: 'hidden',
    backgroundColor: Colors.white5,
  },
  texts: { position: 'absolute', start: rem(12), end: rem(8), bottom: rem(12) },
  description: { color: Colors.white80 },
});
