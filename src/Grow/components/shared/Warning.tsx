/*
 * Shows the terms of a jar in a box that folds and unfolds on a tap. The text is put together from
 * up to three parts: an addition from a remote flag, a paragraph about steps for the step-counting
 * product, and the general points. Whether it is open is local state, and only the opening is
 * reported to analytics.
 */
import { useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useStepperJarMaxApy, useStepperJarProduct } from '../../hooks/useStepperJar';
import { analytics } from 'src/shared/analytics/analytics';
import { event } from 'src/shared/analytics/growEvents';
import { Colors, rem, TextStyles } from 'src/shared/design';
import { useInternalLinks } from 'src/shared/links/linkTables';
import { featureFlag, useFeatureFlag } from 'src/shared/store/config/featureFlag';
import { jarCreation } from 'src/shared/testIds';
import { Collapsable } from 'src/shared/ui/Collapsable';
import { ChevronDownIcon, ChevronUpIcon } from './chevronIcons';
import { looks } from './looks';
import { linkTo } from './textChunks';

/**
 * The steps text ends in its own line breaks, because it is directly followed by the general
 * description within the same text element. The highest rate is shown without decimals: 10.4 reads
 * 10.
 */
const messages = {
  title: { id: 'Grow.components.shared.Warning.title', defaultMessage: 'Some things to keep in mind' },
  steppersDescription: {
    id: 'Grow.components.shared.Warning.steppersDescription',
    defaultMessage:
      '- Your APY is calculated each day based on the steps you walked the day before. 1,000 steps equal a 1% APY, with a maximum of {maxApy, number, ::.}%.{br}{br}',
  },
  description: {
    id: 'Grow.components.shared.Warning.description',
    defaultMessage:
      '- Jars unlock at the end of their duration.{br}{br}- Cryptocurrency values fluctuate, so the $ROZIV price could go up or down.{br}{br}- All Jar interactions require a small gas fee, which is paid in $ROZIV.{br}{br}- Earnings from this Jar can be claimed at any point in time.',
  },
};

/** Texts by product id. */
const additions = featureFlag<Record<string, string>>('feature_jar_t_and_c_additions', {});

interface Props {
  /**
   * Selects the additional texts and goes into the analytics event. Without it, the general
   * description still appears.
   */
  productId?: string;
  expandedByDefault?: boolean;
}

/**
 * The whole box is the button, so a tap on the unfolded text folds it again.
 */
export function Warning({ productId, expandedByDefault = false }: Props) {
  // The prop gives only the initial state: changing it later doesn't open or close a mounted box.
  const [expanded, setExpanded] = useState(expandedByDefault);
  const { growRisks } = useInternalLinks();
  // A product without an entry gives undefined, which React draws as nothing.
  const addition = useFeatureFlag(additions)[productId ?? ''];
  // May be missing, so the render tests that it exists before comparing ids. Comparing through
  // `?.` alone would find undefined equal to an undefined `productId` and show the steps text for
  // no product.
  const stepProduct = useStepperJarProduct();
  const maxApy = useStepperJarMaxApy();

  const toggle = () => {
    // `expanded` still holds the state before the tap, so this reports openings only. From closed,
    // three taps open, close and open the box and send two events; a box that starts open sends
    // none for that.
    if (!expanded) analytics.trackEvent(event.TERMS_ACCORDION_OPENED, { id: productId });
    setExpanded(!expanded);
  };
  return (
    <TouchableOpacity
      role="button"
      aria-expanded={expanded}
      activeOpacity={0.8}
      onPress={toggle}
      style={styles.box}
    >
      <View style={styles.header}>
        <TextStyles.CalloutL style={looks.fill} testID={jarCreation.collapseTitle}>
          <FormattedMessage {...messages.title} />
        </TextStyles.CalloutL>
        {expanded ? (
          <ChevronUpIcon testID={jarCreation.chevronUp} />
        ) : (
          <ChevronDownIcon testID={jarCreation.chevronDown} />
        )}
      </View>
      <Collapsable expanded={expanded}>
        <TextStyles.BodyS style={styles.body} testID={jarCreation.collapseDescription}>
          {addition}
          {stepProduct && stepProduct.product_id === productId && (
            <FormattedMessage {...messages.steppersDescription} values={{ maxApy }} />
          )}
          <FormattedMessage {...messages.description} values={{ Risks: linkTo(growRisks) }} />
        </TextStyles.BodyS>
      </Collapsable>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { padding: rem(16), borderRadius: rem(16), backgroundColor: Colors.white5 },
  header: { flexDirection: 'row', alignItems: 'center', gap: rem(12) },
  body: { paddingTop: rem(12), color: Colors.white80 },
});
