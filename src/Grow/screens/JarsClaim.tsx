/*
 * Claims the interest of the jars together and reports the sum. The page has three states: an
 * unread notice until the interest is known, the confirmation with the action of the relayed
 * claim, and the success view once an amount is set. The claim hook calls back with the claimed
 * interest, or with nothing when the amount can't be told, and in that case the success view is
 * skipped. Back navigation is blocked while the payment runs.
 */
import { useState } from 'react';
import { FormattedMessage, useIntl } from 'react-intl';
import { analytics } from 'src/shared/analytics/analytics';
import { claimEvent } from 'src/shared/analytics/growEvents';
import { useDisableBackNavigation } from 'src/shared/hooks/useDisableBackNavigation';
import { useMount } from 'src/shared/hooks/useMount';
import { useAppNavigation } from 'src/shared/navigation/appNavigation';
import { useAppDispatch } from 'src/shared/store/hooks';
import { SuccessBackgroundImage } from 'src/shared/ui/Background/BackgroundImages';
import { general } from 'src/shared/testIds';
import { NavigationBar } from 'src/shared/ui/NavigationBar/NavigationBar';
import { LeftButtonType } from 'src/shared/ui/NavigationBar/types';
import { UnreadPage } from 'src/shared/ui/Unread';
import { getHumanAmount, ROZIV_DECIMALS } from 'src/utils/amounts';
import { getTotalInterest } from '../chain/interestReads';
import { Default } from '../components/JarsClaim/Default';
import { Success } from '../components/JarsClaim/Success';
import { TopBlur } from '../components/shared/Confirmation';
import { looks } from '../components/shared/looks';
import { useJarEndings } from '../hooks/useJarEndings';
import { useInterestReading } from '../hooks/useJarReads';
import { useJarsClaimMetaTxn } from '../hooks/useJarsClaimMetaTxn';
import type { JarsInterest } from '../model/records';
import { readJarsAgain } from '../store/readsAfterPayment';

const messages = {
  title: { id: 'Grow.screens.JarsClaim.title', defaultMessage: 'Claim' },
  claimedTitle: { id: 'Grow.screens.JarsClaim.claimedTitle', defaultMessage: '$ROZIV claimed' },
  claimedDesc: {
    id: 'Grow.screens.JarsClaim.claimedDesc',
    defaultMessage: '$ROZIV added to your Available Balance',
  },
};

/** Claims the interest of all jars at once. */
export function JarsClaim() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { showSuccess } = useJarEndings();
  // Undefined until a claim has succeeded. As a string it also works for a zero claim: "0" is
  // truthy, while the number 0 would keep the confirmation on screen.
  const [amount, setAmount] = useState<string>();

  const reading = useInterestReading();
  // Interest grows with time, so a figure left from an earlier visit is read again on opening.
  useMount(() => void reading.reload());

  // Shared by the success view, the back button after a claim and the ending without an amount, so
  // each of them leaves with the same toast.
  const closeClaimed = () => {
    showSuccess(messages.claimedTitle, formatMessage(messages.claimedDesc));
    goBack();
  };
  // Called by the claim hook when the payment is through. The argument is optional, and its
  // absence means a claim without a known sum, not a failed one.
  const complete = (claim?: JarsInterest) => {
    if (!claim) {
      // Only the server's list can tell now what each jar has paid.
      void dispatch(readJarsAgain());
      return closeClaimed();
    }
    // The total comes in the token's smallest units and is scaled by its decimals. The same string
    // goes to analytics and to the success view, so the two can't differ.
    const claimed = getHumanAmount(claim.total, ROZIV_DECIMALS).toString();
    analytics.trackEvent(claimEvent.CLAIM_SUCCESS, { amount: claimed });
    setAmount(claimed);
    // Reads the totals anew, as the old ones still hold the interest just paid. The success view
    // keeps its own amount and is not touched by the answer.
    void dispatch(getTotalInterest());
  };
  // The goBack passed second is the hook's other way out, next to complete.
  const { render, isPaying } = useJarsClaimMetaTxn(complete, goBack);
  useDisableBackNavigation(isPaying);

  // The amount is tested before the reading, so a reload that makes the interest unknown for a
  // while can't replace the success view.
  return (
    <>
      {amount ? <SuccessBackgroundImage /> : <TopBlur isDoubled />}
      <NavigationBar
        title={<FormattedMessage {...messages.title} />}
        leftButtonType={isPaying ? undefined : LeftButtonType.BACK}
        onLeftButtonPress={amount ? closeClaimed : goBack}
        testID={general.navigationBarTitle}
      />
      {amount ? (
        <Success amount={amount} onClose={closeClaimed} />
      ) : reading.isKnown ? (
        <Default action={render()} />
      ) : (
        <UnreadPage reading={reading} style={looks.fill} />
      )}
    </>
  );
}
