/*
 * Fills the checkout sheet and switches between two views by the state of the checkout hook: the
 * email form, or the cards with product, email and payment. The hook creates a draft purchase and
 * supplies its id. Until that id exists a loader stands in the payment's place, and then
 * MetaTransaction takes over with the same callbacks.
 */
import { FormattedMessage } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import type { OfferId } from 'src/Rewards/store/types';
import { drawerEvent } from '../../events';
import { State, useRedeemableRewardCheckout } from '../../hooks/useRedeemableRewardCheckout';
import type { PurchaseCallbacks } from '../../hooks/useRewardPurchaseMetaTransaction';
import type { RewardProduct } from '../../store/types';
import { analytics } from 'src/shared/analytics/analytics';
import { CloseButton, TextStyles, rem } from 'src/shared/design';
import { rewardsScreen } from 'src/shared/testIds';
import { ActionLoader } from 'src/shared/ui/FeeableAction/Quote/Action';
import { KeyboardAvoidingView } from 'src/shared/ui/KeyboardAvoidingView';
import { EditEmailContent } from './EditEmailContent';
import { EmailInfo } from './EmailInfo';
import { MetaTransaction } from './MetaTransaction';
import { PurchaseInfo } from './PurchaseInfo';

const messages = {
  title: {
    id: 'RewardsV2.components.RedeemableRewardCheckout.Content.title',
    defaultMessage: 'Purchasing Offer',
  },
};

export interface ContentProps extends PurchaseCallbacks {
  offerId: OfferId;
  product: RewardProduct;
  /** Without an address the sheet begins by asking for it. */
  email?: string;
  /**
   * While true, the cross is gone and the email can't be edited, so the order stays as it was when
   * payment began.
   */
  isPurchasing: boolean;
  onClose: () => void;
}

/**
 * The callbacks are what remains of the props. Their onError serves both steps, the draft and the
 * payment.
 */
export function Content({ offerId, product, email, isPurchasing, onClose, ...callbacks }: ContentProps) {
  const checkout = useRedeemableRewardCheckout({
    offerId,
    productId: product.id,
    price: product.price_roziv.roziv,
    email,
    onError: callbacks.onError,
  });
  const { currentEmail, purchaseId } = checkout;

  const close = () => {
    analytics.trackEvent(drawerEvent.CLOSE_CLICKED);
    onClose();
  };

  // With an earlier address, cancelling returns to the cards. With none there is nothing to return
  // to, so the whole sheet closes.
  const cancelEditing = () => {
    checkout.cancelEditEmail();
    if (!currentEmail) onClose();
  };

  // The cross is also hidden while the draft is being created. The purchase id is the payment's
  // key: a new draft mounts a fresh MetaTransaction, so nothing from the old order's transaction
  // is carried over.
  return (
    <View style={styles.content} testID={rewardsScreen.purchaseOfferContainer}>
      <TextStyles.TitleS role="heading" style={styles.title} testID={rewardsScreen.purchaseDrawerTitle}>
        <FormattedMessage {...messages.title} />
      </TextStyles.TitleS>
      {!checkout.creatingDraftPurchase && !isPurchasing && (
        <View style={styles.close}>
          <CloseButton onPress={close} />
        </View>
      )}
      {checkout.state === State.EDIT_EMAIL ? (
        <EditEmailContent
          email={currentEmail}
          onConfirm={checkout.confirmNewEmail}
          onCancel={cancelEditing}
        />
      ) : (
        <View style={styles.cards}>
          <PurchaseInfo product={product} />
          <EmailInfo email={currentEmail} disabled={isPurchasing} onEdit={checkout.editEmail} />
          {purchaseId === undefined ? (
            <ActionLoader />
          ) : (
            <MetaTransaction
              key={purchaseId}
              order={{ offerId, purchaseId }}
              price={product.price_roziv.roziv}
              {...callbacks}
            />
          )}
        </View>
      )}
      <KeyboardAvoidingView />
    </View>
  );
}

/**
 * The title's side margins keep a long translation from running under the cross, which is placed
 * absolutely at the end.
 */
const styles = StyleSheet.create({
  content: { padding: rem(16) },
  title: { marginTop: rem(4), marginBottom: rem(20), marginHorizontal: rem(36), textAlign: 'center' },
  close: { position: 'absolute', top: rem(10), end: rem(8) },
  cards: { gap: rem(8) },
});
