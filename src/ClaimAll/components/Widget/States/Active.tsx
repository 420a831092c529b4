import background from 'assets/images/claim/bg_default.webp';
import type { Reading } from 'src/shared/store/reading';
import { Action } from '../Action';
import { Balance } from './Balance';
import { Column, Face, Row, Title } from './Face';

const messages = {
  title: { id: 'ClaimAll.components.Widget.States.Active.title', defaultMessage: 'Claimable $ROZIV' },
};

export interface OfferProps {
  total: Reading;
  isCtaDisabled: boolean;
  onPress: () => void;
}

export const Active = ({ total, isCtaDisabled, onPress }: OfferProps) => (
  <Face source={background}>
    <Row>
      <Column>
        <Title message={messages.title} />
        <Balance total={total} />
      </Column>
      <Action disabled={isCtaDisabled} onPress={onPress} />
    </Row>
  </Face>
);
