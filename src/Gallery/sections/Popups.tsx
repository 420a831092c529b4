/*
 * Opens popups through the presenter in each of its ways of closing, plus the promo popup from the
 * bottom. A button calls present on the presenter's ref, and the presenter renders the given body
 * with the forwarded props. The first three count their closings, so a popup that closes once
 * should add exactly one.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, ButtonColor, Colors, TextStyles } from 'src/shared/design';
import { PromoPopup } from 'src/shared/ui/FeeableAction/PromoPopup';
import {
  PopupPresenter,
  type PopupBodyProps,
  type PopupHandle,
} from 'src/shared/ui/PopupPresenter/PopupPresenter';
import { FeatureFlags } from '../FeatureFlags';
import { Page, Shelf } from '../Shelf';

interface NoteProps extends PopupBodyProps {
  text: string;
}

/**
 * The text comes from forwardProps, while close is supplied by the presenter and so is not passed
 * there.
 */
const Note = ({ text, close }: NoteProps) => (
  <View style={styles.note} testID="note">
    <TextStyles.TitleS style={styles.centred}>Good to know</TextStyles.TitleS>
    <TextStyles.BodyS style={styles.centred}>{text}</TextStyles.BodyS>
    <Button color={ButtonColor.WHITE} onPress={close}>
      Close
    </Button>
  </View>
);

/**
 * The const assertion keeps 'bottom' a literal, as a plain string would not fit the position prop.
 * The empty entry leaves the presenter at its defaults.
 */
const ways = {
  'tap, drag and back': { tapBackgroundToClose: true, swipeToClose: true },
  'only its button': {},
  'from the bottom': { position: 'bottom', swipeToClose: true },
} as const;

/**
 * Each way has its own ref and count, so closing one popup leaves the other counts alone. The name
 * also forms the test IDs of the button and the count.
 */
function Opened({ name }: { name: keyof typeof ways }) {
  const popup = useRef<PopupHandle>(null);
  const [closed, setClosed] = useState(0);
  return (
    <Shelf title={name}>
      <Button onPress={() => popup.current?.present()} testID={name}>
        Open
      </Button>
      <TextStyles.Footnote testID={`${name}-count`}>{`closed ${closed} times`}</TextStyles.Footnote>
      <PopupPresenter
        ref={popup}
        component={Note}
        forwardProps={{ text: `Opened as "${name}".` }}
        onClose={() => setClosed((count) => count + 1)}
        {...ways[name]}
      />
    </Shelf>
  );
}

export default function Popups() {
  // The ref is null until the presenter mounts, hence the optional call in the press handler.
  const gift = useRef<PopupHandle>(null);
  return (
    <FeatureFlags>
      <Page>
        {(Object.keys(ways) as (keyof typeof ways)[]).map((name) => (
          <Opened key={name} name={name} />
        ))}
        <Shelf title="gift">
          <Button onPress={() => gift.current?.present()} testID="gift">
            Open
          </Button>
          <PopupPresenter
            ref={gift}
            component={PromoPopup}
            position="bottom"
            forwardProps={{ discount: 50, totalDiscounts: 3, completeOnboarding: () => undefined }}
          />
        </Shelf>
      </Page>
    </FeatureFlags>
  );
}

const styles = StyleSheet.create({
  note: { width: '92%', gap: 16, padding: 24, borderRadius: 20, backgroundColor: Colors.violet },
  centred: { textAlign: 'center' },
});
