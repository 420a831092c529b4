/*
 * Shows the terms of a deposit and starts it once the user confirms. The outer component reads the
 * route, gathers the jar, product and amounts, and turns back if the request makes no sense; the
 * inner one then runs with a product that surely exists. There, one of three relayed payments is
 * chosen, and feature flags decide whether it is offered or a direct deposit by swipe takes its
 * place. Both ways share the same product, amount and staked total. While either is under way,
 * going back is disabled.
 */
import { useRef, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { rem, TextStyles } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import type { ScreenProps } from 'src/shared/navigation/types';
import { useMetaTransactions } from 'src/shared/relayer/useMetaTransactions';
import { general, jarCreation } from 'src/shared/testIds';
import { Accessory } from 'src/shared/ui/Accessory';
import { Fees, FeeStyle } from 'src/shared/ui/Fees/Fees';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import type { PopupHandle } from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { BN } from 'src/utils/decimal';
import { GrowTnC } from '../components/shared/GrowTnC';
import { JarProfit } from '../components/shared/JarProfit';
import { JarSwipeable } from '../components/shared/JarSwipeable';
import { Loader } from '../components/shared/Loader';
import { Popups } from '../components/shared/Popups';
import { Warning } from '../components/shared/Warning';
import { useDeFiJarsConfig } from '../hooks/useDeFiJarsConfig';
import { useDirectJarDeposit } from '../hooks/useDirectJarDeposit';
import { useJarDataForCreation } from '../hooks/useJarDataForCreation';
import { useJarDataForDisplaying } from '../hooks/useJarDataForDisplaying';
import { useJarRestakeMetaTxn } from '../hooks/useJarRestakeMetaTxn';
import { useJarStakeMetaTxn } from '../hooks/useJarStakeMetaTxn';
import { useJarsWithdrawAndStakeMetaTxn } from '../hooks/useJarsWithdrawAndStakeMetaTxn';
import { useDeFiProductProfit } from '../hooks/useProfit';
import { useStakedBalance } from '../hooks/useStakedBalance';
import type { JarProduct } from '../model/records';

const messages = {
  title: { id: 'Grow.screens.JarTerms.title', defaultMessage: 'Terms & Conditions' },
  titleRestake: { id: 'Grow.screens.JarTerms.titleRestake', defaultMessage: 'Refill confirmation' },
  gasFee: { id: 'Grow.screens.JarTerms.gasFee', defaultMessage: 'Gas fee' },
  restakeAction: { id: 'Grow.screens.JarTerms.restakeAction', defaultMessage: 'Refill now' },
  createAction: { id: 'Grow.screens.JarTerms.createAction', defaultMessage: 'Swipe to confirm' },
  errorOnCreation: { id: 'Grow.screens.JarTerms.errorOnCreation', defaultMessage: 'Jar creation failed' },
  errorOnRestake: { id: 'Grow.screens.JarTerms.errorOnRestake', defaultMessage: 'Refill failed' },
};

/** From this many tokens on, the warning is open from the start. */
const LARGE_JAR = 5000;

/** Confirms a new jar, the refill of one jar, or the move of all idle jars into a new one. */
export function JarTerms({ route }: ScreenProps<'JarTerms'>) {
  // Without params this is a plain new jar: no index, and no idle jars to move.
  const { jarIndex, withdrawAll = false } = route.params ?? {};
  const isRefill = jarIndex !== undefined;
  const { goBack } = useAppNavigation();
  const { gasFees } = useDeFiJarsConfig();
  // The fee goes into the amounts computed next and is also the one shown in the list, so both
  // must come from this single choice.
  const fee = isRefill ? gasFees.restake : gasFees.stake;
  // What remains in data (the jar, the size and the transfer amount) is passed on to Terms as it
  // is.
  const { product, ...data } = useJarDataForCreation(fee, jarIndex);
  const display = useJarDataForDisplaying(data.jar);

  // Asked once: the refill itself closes the jar.
  const [isPossible] = useState(isRefill ? display?.isCompleted && !display.isClosed : product !== undefined);
  // Runs once, with the answer from the first render. A refill needs a jar that is completed and
  // not closed, and an unknown jar fails as well; a new jar needs its product to be known already.
  // A product that arrives later does not change the answer.
  useMount(() => {
    if (!isPossible) goBack();
  });
  // The jar check matters for refills: Terms takes a missing jar for a new deposit, so without
  // this line a refill whose jar has vanished would turn into a creation.
  if (!isPossible || !product || (isRefill && !data.jar)) return null;
  // A refill overrules withdrawAll, so Terms never gets a jar together with the wish to move all
  // idle ones.
  return <Terms {...data} product={product} fee={fee} withdrawAll={withdrawAll && !isRefill} />;
}

/**
 * Adds to the hook's result what the outer component has settled. Product is narrowed from
 * possibly undefined to present.
 */
interface Props extends ReturnType<typeof useJarDataForCreation> {
  product: JarProduct;
  fee: number;
  withdrawAll: boolean;
}

/**
 * Here the jar alone tells a refill from a deposit into a new jar. The three cases are tested in
 * the same order throughout: jar first, then withdrawAll, then plain creation.
 */
function Terms({ jar, product, size, transferAmount, fee, withdrawAll }: Props) {
  const { goBack } = useAppNavigation();
  // Flags that change during a payment must not bring up the other kind's swipe.
  const [{ jarsStake, jarsRestake }] = useState(useMetaTransactions());
  // For a new jar the index is undefined, and the hook is left to work out the profit without one.
  const profit = useDeFiProductProfit(undefined, undefined, jar?.jar_index);
  const gasFeePopup = useRef<PopupHandle>(null);
  const { clear } = transferAmount;
  // The total as it will stand after this deposit: with 1200 staked and 300 to add it is 1500. BN
  // keeps the sum free of floating point errors.
  const stakedTotal = new BN(useStakedBalance().roziv).plus(clear);

  // All three hooks are called on each render, since hooks must not be called conditionally; only
  // the result picked below is used. A refill also passes the lockup of the jar's present product
  // and does not need the staked total.
  const refilling = useJarRestakeMetaTxn(product, jar?.jar_index, jar?.product?.lockup_seconds, clear);
  const moving = useJarsWithdrawAndStakeMetaTxn(product, clear, stakedTotal);
  const creating = useJarStakeMetaTxn(product, clear, stakedTotal);
  const relayed = jar ? refilling : withdrawAll ? moving : creating;
  // Only the chosen payment gets a new id, once per visit to the screen.
  useMount(relayed.regenerateId);

  // Used by the direct run alone; moving idle jars has no title here because that case is always
  // relayed.
  const failureTitle = jar ? messages.errorOnRestake : messages.errorOnCreation;
  const direct = useDirectJarDeposit({ product, size, transferAmount, stakedTotal, failureTitle });
  // Covers both ways of paying, though only one of them is offered at a time.
  useDisableBackNavigation(direct.isRunning || relayed.isPaying);

  // Only the relayer can empty the idle jars: a direct run would lock fresh money in their place.
  const isRelayed = jar ? jarsRestake : withdrawAll || jarsStake;
  // Narrower than having no jar: a move of idle jars is not new either, so it carries the refill
  // title and shows no product name.
  const isNew = !jar && !withdrawAll;
  // Listed only for a direct deposit with a fee above zero. A relayed payment hides the row even
  // if the fee is set.
  const gasFee = {
    title: messages.gasFee,
    value: fee,
    style: FeeStyle.PRIMARY,
    // The popup is mounted beside the page, and its handle is read on press, when the ref has been
    // filled.
    onPress: () => gasFeePopup.current?.present(),
  };

  return (
    <>
      {direct.isRunning ? (
        <Loader />
      ) : (
        <>
          <NavigationBar
            title={<FormattedMessage {...(isNew ? messages.title : messages.titleRestake)} />}
            leftButtonType={relayed.isPaying ? undefined : LeftButtonType.BACK}
            onLeftButtonPress={goBack}
            testID={general.navigationBarTitle}
          />
          <ScrollView bounces={false} contentContainerStyle={styles.content}>
            {isNew && (
              <TextStyles.TitleL role="heading" testID={jarCreation.title}>
                {product.name}
              </TextStyles.TitleL>
            )}
            <JarProfit product={product} profit={profit} principal={size} />
            {!isRelayed && fee > 0 && (
              <Fees fees={[gasFee]} style={styles.fees} testID={jarCreation.termsFees} />
            )}
            <Warning productId={product.product_id} expandedByDefault={new BN(size).gte(LARGE_JAR)} />
          </ScrollView>
          <Accessory.View>
            <GrowTnC />
            {isRelayed ? (
              relayed.render()
            ) : (
              <JarSwipeable
                key={direct.swipeKey}
                onSwipe={() => (jar ? direct.refill(jar) : direct.create())}
                testID={jarCreation.swipeable}
              >
                <FormattedMessage {...(jar ? messages.restakeAction : messages.createAction)} />
              </JarSwipeable>
            )}
          </Accessory.View>
        </>
      )}
      <Popups gasFee={gasFeePopup} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: rem(16), padding: rem(16) },
  fees: { borderRadius: rem(16) },
});
