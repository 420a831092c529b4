/*
 * Offers a swipe to approve, or a loader in its place. While loading, the swipeable control isn't
 * mounted at all, so a second swipe can't call the handler.
 */
import { FormattedMessage } from 'react-intl';
import { Accessory } from 'src/shared/ui/Accessory';
import { ActionLoader } from 'src/shared/ui/FeeableAction/Quote/Action';

const messages = {
  total: { id: 'Portfolio.components.RefFinance.NearSwap.Action.total', defaultMessage: 'Swipe to approve' },
};

interface Props {
  loading?: boolean;
  onSwipe: () => void;
}

export const Action = ({ loading = false, onSwipe }: Props) =>
  loading ? (
    <ActionLoader />
  ) : (
    <Accessory.Swipeable onSwipe={onSwipe}>
      <FormattedMessage {...messages.total} />
    </Accessory.Swipeable>
  );
