import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import jars from 'assets/images/grow/jars_regrow.webp';
import { GlassCard } from '../../shared/GlassCard';
import { analytics } from 'src/shared/analytics/analytics';
import { restakeAllEvent } from 'src/shared/analytics/growEvents';
import { Colors, rem } from 'src/shared/design';
import { jarCreation } from 'src/shared/testIds';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import type { UnitsValue } from 'src/utils/decimal';
import { Footer } from './Footer';
import { Growing } from './Growing';
import { Products } from './Products';
import { Profit } from './Profit';

interface Props {
  principal: UnitsValue;
  profit: UnitsValue;
  /** Leaves the breakdown by product out. */
  isCompact?: boolean;
}

/** What a refill of several jars locks, and what it will earn. */
export function Restakable({ principal, profit, isCompact = false }: Props) {
  const [expanded, setExpanded] = useState(false);
  const toggle = () => {
    if (!expanded) analytics.trackEvent(restakeAllEvent.JARS_BREAKDOWN_OPENED);
    setExpanded(!expanded);
  };
  return (
    <GlassCard>
      <FastImage source={jars} aria-hidden style={styles.picture} testID={jarCreation.restakableJarImage} />
      <View style={styles.totals}>
        <Growing amount={principal} />
        <View style={styles.divider} />
        <Profit amount={profit} />
      </View>
      {!isCompact && (
        <>
          <Collapsable expanded={expanded}>
            <Products />
          </Collapsable>
          <Footer expanded={expanded} onPress={toggle} />
        </>
      )}
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: rem(279), height: rem(100), marginTop: rem(16) },
  totals: { flexDirection: 'row', paddingVertical: rem(16) },
  divider: { width: 1, backgroundColor: Colors.white10 },
});
