/*
 * Renders a static, scrollable page with two blocks of text and picture, one on processing fees
 * and one on price deviation. The screen component owns the navigation bar and the scroll area,
 * and hands a picture, its width, two message descriptors and three test ids to a shared section
 * component. That component does the translating, so the texts travel as descriptors rather than
 * as finished strings. Nothing is fetched or stored here; the back button is the one action.
 */
import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import chart from 'assets/images/trade/chart.webp';
import library from 'assets/images/trade/library.webp';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { TextStyles, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { general, tradeScreen } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';

/**
 * Both descriptions contain `{br}`, for which the section passes no value, so it has to come from
 * the intl setup around the screen. Whoever renames the placeholder must do so there too.
 */
const messages = {
  screenTitle: {
    id: 'Portfolio.screens.Trade.FeesExplanation.screenTitle',
    defaultMessage: 'Fees and all about it',
  },
  feesTitle: { id: 'Portfolio.screens.Trade.FeesExplanation.feesTitle', defaultMessage: 'Processing fees' },
  feesDescription: {
    id: 'Portfolio.screens.Trade.FeesExplanation.feesDescription',
    defaultMessage:
      'We charge a processing fee per successful trade. For the avoidance of doubt, we do not perform exchanges; you are transacting via Orderly Network.{br}{br}Our processing fees will be added to the Roziv Treasury, which will be used to grow and support development of Roziv Economy.',
  },
  deviationTitle: {
    id: 'Portfolio.screens.Trade.FeesExplanation.deviationTitle',
    defaultMessage: 'Price Deviation',
  },
  deviationDescription: {
    id: 'Portfolio.screens.Trade.FeesExplanation.deviationDescription',
    defaultMessage:
      'Price deviation, also known as slippage, refers to a potential difference between the target price of your trade and the actual execution price.{br}{br}This could happen due to market movements, especially in times of high volatility. Orderly Network will make sure the deviation is less than 1%, so that you trade at your intended price.',
  },
};

/** What a quote includes, and by how much it may be off. */
export function FeesExplanation() {
  const { goBack } = useAppNavigation();
  // The inset is in real pixels of layout and isn't scaled, while the 16 units added to it are.
  // With an inset of 34 the content ends 34 + rem(16) above the lower edge; with an inset of 0,
  // rem(16) still remains.
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.screenTitle} />}
        leftButtonType={LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(16) }]}
      >
        <Section
          picture={library}
          width={112}
          title={messages.feesTitle}
          description={messages.feesDescription}
          testIDs={[tradeScreen.feesImage, tradeScreen.processingTitle, tradeScreen.processingDescription]}
        />
        <Section
          picture={chart}
          width={100}
          title={messages.deviationTitle}
          description={messages.deviationDescription}
          testIDs={[tradeScreen.deviationImage, tradeScreen.deviationTitle, tradeScreen.deviationDescription]}
        />
      </ScrollView>
    </>
  );
}

interface SectionProps {
  picture: ImageSourcePropType;
  /** In design units; all are 100 high. */
  width: number;
  title: MessageDescriptor;
  description: MessageDescriptor;
  /**
   * Read by position: index 0 goes to the picture, 1 to the title and 2 to the description. The
   * labels document that order but all three are strings, so a swapped pair still compiles.
   */
  testIDs: [picture: string, title: string, description: string];
}

/**
 * Fixes the picture's height at rem(100) and varies its width, so 112 gives a box of rem(112) by
 * rem(100). The picture is hidden from screen readers as decoration. The `as never` cast switches
 * off type checking for the source, so the compiler won't report one that FastImage can't take.
 */
const Section = ({ picture, width, title, description, testIDs }: SectionProps) => (
  <View style={styles.section}>
    <FastImage
      source={picture as never}
      aria-hidden
      style={{ width: rem(width), height: rem(100) }}
      testID={testIDs[0]}
    />
    <FittedLine as={TextStyles.TitleL} role="heading" testID={testIDs[1]}>
      <FormattedMessage {...title} />
    </FittedLine>
    <TextStyles.BodyM style={styles.description} testID={testIDs[2]}>
      <FormattedMessage {...description} />
    </TextStyles.BodyM>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: rem(32), paddingHorizontal: rem(16), paddingTop: rem(16) },
  section: { alignItems: 'flex-start', gap: rem(8) },
  description: { opacity: 0.8 },
});
