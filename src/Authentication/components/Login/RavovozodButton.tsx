import { FormattedMessage, type MessageDescriptor } from 'react-intl';
import { rem } from 'src/shared/design';
import { RavovozodLogoWhite } from 'src/shared/ravovozod/logos';
import { ButtonLabel, GradientButton } from '../GradientButton';

/** Leads into the companion app, whose logo ends the title. */
export const RavovozodButton = ({ title, onPress }: { title: MessageDescriptor; onPress: () => void }) => (
  <GradientButton look="pink" onPress={onPress}>
    <ButtonLabel>
      <FormattedMessage {...title} />
    </ButtonLabel>
    <RavovozodLogoWhite width={rem(106)} height={rem(20)} />
  </GradientButton>
);
