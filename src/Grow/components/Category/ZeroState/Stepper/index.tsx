/*
 * Lays out the full-page introduction to the step jar over a gradient and a stretched background
 * picture. The picture and the pitch scroll, while the block with the button stands outside the
 * scroll view and so stays in view on short screens. Insets for the navigation bar and the bottom
 * edge are added here, so the parts inside need not know of them.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNavBarInset } from 'libs/design-kit/NavigationBar/navBarHeight';
import { LinearGradient } from 'platform/gradient';
import { Config, pictureStyle } from '../../Header/constants';
import { looks, PAGE_GRADIENT } from '../../../shared/looks';
import { rem, TextStyles } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Body } from './Body';
import { StartEarning } from './StartEarning';

/**
 * The figures are fixed in the text and not worked out from SCORE_PER_PERCENT, so a change of that
 * ratio has to be made here and in the translations too.
 */
const messages = {
  footnote: {
    id: 'Grow.components.Category.ZeroState.Stepper.index.footnote',
    defaultMessage: '*eg. if you walk today 5,000 steps,{br}the Reward Rate tomorrow will be 5%.',
  },
};

/** Presents the step jar to a user who has never had one. */
export const Stepper = () => (
  <LinearGradient colors={PAGE_GRADIENT} style={looks.fill}>
    <FastImage source={Config.steps.bg} resizeMode="stretch" style={StyleSheet.absoluteFill} />
    <ScrollView
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingTop: useNavBarInset() }]}
    >
      <FastImage source={Config.steps.image} style={pictureStyle} />
      <Body />
    </ScrollView>
    <View style={[styles.bottom, { marginBottom: useSafeAreaInsets().bottom + rem(24) }]}>
      <StartEarning />
      <TextStyles.Footnote style={looks.centredDim}>
        <FormattedMessage {...messages.footnote} />
      </TextStyles.Footnote>
    </View>
  </LinearGradient>
);

const styles = StyleSheet.create({
  page: { gap: rem(20), paddingHorizontal: rem(16), paddingBottom: rem(20) },
  bottom: { gap: rem(10), marginHorizontal: rem(16) },
});
