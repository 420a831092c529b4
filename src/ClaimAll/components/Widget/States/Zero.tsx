import { memo } from 'react';
import { StyleSheet } from 'react-native';
import background from 'assets/images/claim/bg_zero.webp';
import icons from 'assets/images/claim/icons_dark.webp';
import { rem } from 'src/shared/design';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { Body, Column, Face, Row, Title } from './Face';

const messages = {
  nothingToClaim: {
    id: 'ClaimAll.components.Widget.States.Zero.nothingToClaim',
    defaultMessage: 'Nothing to claim',
  },
  body: {
    id: 'ClaimAll.components.Widget.States.Zero.body',
    defaultMessage: 'Go for a walk and convert your steps into $ROZIV',
  },
  fraudCheckTitle: {
    id: 'ClaimAll.components.Widget.States.Zero.fraudCheckTitle',
    defaultMessage: 'Verification in progress',
  },
  fraudCheckBody: {
    id: 'ClaimAll.components.Widget.States.Zero.fraudCheckBody',
    defaultMessage: 'Keep walking to earn $ROZIV. Claim it when we can confirm you are a human.',
  },
};

export const Zero = memo(function Zero({ isFraudCheckPassed }: { isFraudCheckPassed: boolean }) {
  return (
    <Face source={background}>
      <Row style={styles.row}>
        <FastImage source={icons} style={styles.icons} />
        <Column>
          <Title message={isFraudCheckPassed ? messages.nothingToClaim : messages.fraudCheckTitle} />
          <Body message={isFraudCheckPassed ? messages.body : messages.fraudCheckBody} />
        </Column>
      </Row>
    </Face>
  );
});

const styles = StyleSheet.create({
  row: { gap: rem(4), paddingStart: rem(4) },
  icons: { width: rem(80), height: rem(80) },
});
