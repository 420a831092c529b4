/*
 * Shows a product as a card whose rows follow from the user's jars and from whether the product is
 * available. Running jars fill the panel with their figures; idle ones add a row below it, or the
 * full figures if nothing is running. Without either, the row below offers a new jar or says that
 * there are none to be had. A press on the card opens the product or starts its first jar.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'platform/gradient';
import { IDLE_BORDER, idleGradient } from '../../shared/looks';
import { useJarProductAvailability } from '../../../hooks/useJarProductAvailability';
import {
  useClosedJarsPerProduct,
  useIdleJarsLengthPerProduct,
  useRunningJarsLengthPerProduct,
} from '../../../hooks/usePerProduct';
import { useStartJar } from '../../../hooks/useStartJar';
import type { JarProduct } from '../../../model/records';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Colors, rem } from 'src/shared/design';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { PressableScale } from 'src/shared/ui/PressableScale';
import { Body } from './Body';
import { Header } from './Header';
import { IdleJars } from './IdleJars';
import { NoJars } from './NoJars';
import { NotAvailable } from './NotAvailable';
import { Reward } from './Reward';

/** What the user has in a product: nothing yet, running jars, idle ones, or only closed ones. */
export const Product = memo(function Product({ product }: { product: JarProduct }) {
  const { navigate } = useAppNavigation();
  const startJar = useStartJar();
  const { product_id: productId } = product;
  const isAvailable = useJarProductAvailability(product);
  const hasRunning = useRunningJarsLengthPerProduct(productId) > 0;
  const hasIdle = useIdleJarsLengthPerProduct(productId) > 0;
  const closedJars = useClosedJarsPerProduct(productId);
  const hasActive = hasRunning || hasIdle;
  const hasJars = hasActive || closedJars.length > 0;
  // The product can't be had any more and only closed jars are left, so closedJars is never empty
  // when Reward gets it.
  const isOver = !isAvailable && !hasActive && hasJars;

  const open = () => {
    analytics.trackEvent(event.PRODUCT_CLICK, { id: productId });
    // Only an available product without any jar goes straight to starting one. With closed jars
    // there is something to look at, and an unavailable product can just be opened.
    if (hasJars || !isAvailable) navigate('Product', { productId });
    else startJar(product);
  };

  // The frame comes first and lies behind everything, also behind the row below the panel, which
  // has no background of its own from here. For idle jars it is a gradient. With no active jar the
  // last row depends on availability alone, so NotAvailable can stand below a Reward.
  return (
    <PressableScale
      delayAnimation
      weight="light"
      onPress={open}
      style={styles.card}
      testID={`product-${product.name}`}
    >
      {hasIdle ? (
        <LinearGradient {...idleGradient} style={[styles.frame, styles.idleFrame]} />
      ) : (
        <View style={[styles.frame, styles.plainFrame]} />
      )}
      <View style={[styles.panel, hasIdle && styles.idlePanel, isOver && styles.overPanel]}>
        <Header product={product} hasJars={hasJars} />
        {hasRunning && <Body product={product} />}
        {isOver && <Reward jars={closedJars} />}
      </View>
      {hasIdle && (hasRunning ? <IdleJars product={product} /> : <Body product={product} isIdle />)}
      {!hasActive && (isAvailable ? <NoJars product={product} /> : <NotAvailable />)}
    </PressableScale>
  );
});

/**
 * The margin of 1 around the panel leaves the frame's border visible. The card's top margin leaves
 * space for the jar's picture, which rises above the panel.
 */
const styles = StyleSheet.create({
  card: { marginTop: rem(40) },
  frame: { ...StyleSheet.absoluteFill, borderRadius: rem(16), borderWidth: 1 },
  plainFrame: { borderColor: Colors.white10, backgroundColor: Colors.white10 },
  idleFrame: { borderColor: IDLE_BORDER },
  panel: { margin: 1, borderRadius: rem(16) },
  idlePanel: { backgroundColor: Colors.darkPurple60 },
  overPanel: { backgroundColor: Colors.darkPurple30 },
});
