/*
 * Refills the idle jars together through one relayed payment. What can be refilled comes from a
 * live hook, but the page and the payment work from a kept copy that stands still while the
 * payment runs. On success the new jars go into the cache and the success screen opens; if the
 * payment returns no jars, a fresh read of the contract and a toast take its place.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { ScrollView, StyleSheet } from 'react-native';
import { rem } from 'src/shared/design';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { getJarsContractId } from 'src/shared/store/account/accountSelectors';
import { useAppStore } from 'src/shared/store/hooks';
import { toReading } from 'src/shared/store/reading';
import { general, jarCreation } from 'src/shared/testIds';
import { Accessory } from 'src/shared/ui/Accessory';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { isEqual } from 'src/utils/isEqual';
import { Restakable } from '../components/JarsRegrow/Restakable';
import { ZeroState } from '../components/JarsRegrow/ZeroState';
import { GrowTnC } from '../components/shared/GrowTnC';
import { Warning } from '../components/shared/Warning';
import { useJarEndings } from '../hooks/useJarEndings';
import { useJarsRegrowMetaTxn } from '../hooks/useJarsRegrowMetaTxn';
import { profitMessage } from '../hooks/useProfit';
import { useRestakable } from '../hooks/useRestakable';
import type { JarView } from '../model/records';
import { getJarProducts } from '../store/cacheSelectors';
import { growApi } from '../store/growApi';
import { richifyJarsFromContract } from '../store/jarCache';
import { mergeJarsOfContract } from '../store/readsAfterPayment';
import { messages as successMessages } from './JarSuccess';

const messages = {
  title: { id: 'Grow.screens.JarsRegrow.title', defaultMessage: 'Refill' },
};

/** Refills all idle jars at once. */
export function JarsRegrow() {
  const { formatMessage } = useIntl();
  const { dispatch, getState } = useAppStore();
  const { goBack } = useAppNavigation();
  const { openSuccess, showSuccess } = useJarEndings();

  // Tells an empty list from one that has not been read: only a known reading may lead to the zero
  // state.
  const reading = toReading(growApi.useGetJarsQuery());
  const current = useRestakable();
  // Copied from the live value during render whenever the two differ and nothing is being paid.
  // React allows setting a component's own state there, but the isEqual test is what ends the loop
  // if the hook builds a new object each time.
  const [kept, keep] = useState(current);
  // The figures on screen and the jars handed to the payment all come from the kept copy, so the
  // user pays for exactly what is displayed.
  const { canRestake, restakableJars, principals, potentialProfit } = kept;

  // Called when the refill is through. Without jarViews the refill still counts as done, but its
  // result has to be read from the contract.
  const complete = (jarViews?: JarView[]) => {
    if (jarViews) {
      // Products and contract id are taken from the store at this moment, as the values of the
      // render that started the payment may be out of date. The cache is filled before the success
      // screen opens.
      richifyJarsFromContract(dispatch, jarViews, getJarProducts(getState()), getJarsContractId(getState()));
      return openSuccess('JarsRegrowSuccess', { jarViews });
    }
    void dispatch(mergeJarsOfContract());
    goBack();
    // Formatted in two steps: the profit becomes a text of its own first, and that text then fills
    // the amount in the toast. It is the expected profit from before the payment, as no result
    // came back.
    const amount = formatMessage(profitMessage(potentialProfit.human), { amount: potentialProfit.human });
    showSuccess(successMessages.toastRestaked, formatMessage(successMessages.toastBody, { amount }));
  };
  // Gets the kept jars, not the live ones, so a background read during the payment does not swap
  // the list under it.
  const { render, isPaying } = useJarsRegrowMetaTxn(restakableJars, complete, goBack);
  useDisableBackNavigation(isPaying);
  // While the refill runs, the screen stays with what the user has confirmed.
  if (!isPaying && !isEqual(kept, current)) keep(current);

  // The test for canRestake comes before the reading, so jars already known stay on offer even
  // when the latest read is not. The terms and the action appear only together with them.
  return (
    <>
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={isPaying ? undefined : LeftButtonType.BACK}
        onLeftButtonPress={goBack}
        testID={general.navigationBarTitle}
      />
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.content}
        testID={jarCreation.refillAllScrollView}
      >
        {canRestake ? (
          <>
            <Restakable principal={principals.roziv} profit={potentialProfit.roziv} />
            <Warning />
          </>
        ) : reading.isKnown ? (
          <ZeroState />
        ) : (
          <UnreadPage reading={reading} />
        )}
      </ScrollView>
      {canRestake && (
        <Accessory.View>
          <GrowTnC />
          {render()}
        </Accessory.View>
      )}
    </>
  );
}

/**
 * With flexGrow the content fills the scroll view even when it is short, which gives the zero
 * state and the unread page the full height.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, gap: rem(16), padding: rem(16) } });
