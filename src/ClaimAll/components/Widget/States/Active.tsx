import background from 'assets/images/claim/bg_default.webp';
import { Action } from '../Action';
import { Balance } from './Balance';
import { Column, Face, Row, Title } from './Face';

const messages = {
  title: { id: 'ClaimAll.components.Widget.States.Active.title', defaultMessage: 'Claimable $ROZIV' },
};

export interface OfferProps {
  isTotalDue: boolean;
  isCtaDisabled: boolean;
  onPress: () => void;
}

export const Active = ({ isTotalDue, isCtaDisabled, onPress }: OfferProps) => (
  <Face source={background}>
    <Row>
      <Column>
        <Title message={messages.title} />
        <Balance isTotalDue={isTotalDue} />
      </Column>
      <Action disabled={isCtaDisabled} onPress={onPress} />
    </Row>
  </Face>
);
