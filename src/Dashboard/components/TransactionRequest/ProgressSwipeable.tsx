import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { general } from 'src/shared/testIds';
import { Accessory } from 'src/shared/ui/Accessory';
import { ActionLoader } from 'src/shared/ui/FeeableAction/Quote/Action';

interface Props {
  action: MessageDescriptor | string;
  loading?: boolean;
  disabled?: boolean;
  onSwipe: () => void;
}

/** The swipe that approves a request, and what stands in its place while that is carried out. */
export function ProgressSwipeable({ action, loading = false, disabled = false, onSwipe }: Props) {
  if (loading) return <ActionLoader />;
  return (
    <Accessory.Swipeable testID={general.claimSwipeable} disabled={disabled} onSwipe={onSwipe}>
      {typeof action === 'string' ? action : <FormattedMessage {...action} />}
    </Accessory.Swipeable>
  );
}
