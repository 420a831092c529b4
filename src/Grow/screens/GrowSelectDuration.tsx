/*
 * Offers the available fixed-term products as a list, from which the user picks one before
 * entering an amount. The query hook supplies the loading state, while the products themselves are
 * selected from the store. A press reports the choice to analytics and opens the amount screen for
 * that product.
 */
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { rem, TextStyles } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppSelector } from 'src/shared/store/hooks';
import { toReading } from 'src/shared/store/reading';
import { general, growScreen } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { Background } from 'src/shared/ui/Background/Background';
import { JarProductView } from '../components/shared/JarProductView';
import { looks } from '../components/shared/looks';
import { getProductApy } from '../model/maths';
import type { JarProduct } from '../model/records';
import { growApi } from '../store/growApi';
import { getAvailableFixedJarProducts } from '../store/productSelectors';

const messages = {
  title: { id: 'Grow.screens.GrowSelectDuration.title', defaultMessage: 'Creating a Jar' },
  heading: { id: 'Grow.screens.GrowSelectDuration.heading', defaultMessage: 'Select the duration' },
  description: {
    id: 'Grow.screens.GrowSelectDuration.description',
    defaultMessage: 'The amount you put into a Jar will be locked until the term ends',
  },
};

export function GrowSelectDuration() {
  const { navigate, goBack } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  // The RTK Query hook also subscribes to the products and has them fetched if they aren't cached,
  // so it is needed even though its data isn't used directly. Until the reading is known,
  // `UnreadPage` stands in the list.
  const reading = toReading(growApi.useGetJarProductsQuery());
  const products = useAppSelector(getAvailableFixedJarProducts);

  const choose = (product: JarProduct) => {
    // A product has two ids: `product_id`, the contract's, goes to the event and the next route,
    // while the list below uses `id`, the server's, for its keys and test ids.
    const { lockup_seconds, product_id: id } = product;
    // The duration is sent in seconds and the rate in percent a year: a 30-day product gives
    // 2592000, and a step product with a score cap of 20000 gives 20, its highest rate.
    analytics.trackEvent(event.PRODUCT_SELECTED, {
      duration: Number(lockup_seconds),
      apy: Number(getProductApy(product)),
      id,
    });
    navigate('JarSelectAmount', { productId: id });
  };
  // The bottom inset is added to the list's padding, so the last product can be scrolled clear of
  // the system's area at the lower edge.
  return (
    <>
      <Background />
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={LeftButtonType.CLOSE}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
        backButtonTestID={general.navigationBarCloseButton}
      />
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + rem(24) }]}
        testID={growScreen.growDurationScrollView}
      >
        <View style={styles.texts}>
          <TextStyles.TitleL role="heading">
            <FormattedMessage {...messages.heading} />
          </TextStyles.TitleL>
          <TextStyles.BodyM style={looks.dim}>
            <FormattedMessage {...messages.description} />
          </TextStyles.BodyM>
        </View>
        {!reading.isKnown && <UnreadPage reading={reading} />}
        {products.map((product) => (
          <View key={product.id} testID={`${growScreen.depositOptionView}-${product.id}`}>
            <JarProductView product={product} onPress={() => choose(product)} />
          </View>
        ))}
      </ScrollView>
    </>
  );
}

/**
 * `flexGrow` makes the content at least as tall as the scroll view, even when there are few
 * products or none.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: rem(12), padding: rem(16) },
  texts: { gap: rem(8), marginBottom: rem(12) },
});
