/*
 * Puts swipe-to-confirm controls in their variants on a page, some with counters and some plain. A
 * counted control reports each confirmed swipe and each refused touch through callbacks, and its
 * totals are written beneath it. Its reset button acts on the control through a ref and leaves the
 * totals alone.
 */
import { useRef, useState } from 'react';
import { Button, ButtonSize, TextStyles } from 'src/shared/design';
import { Swipeable } from 'src/shared/ui/Swipeable/Swipeable';
import { SwipeableButton } from 'src/shared/ui/Swipeable/SwipeableButton';
import { SwipeLabel } from 'src/shared/ui/Swipeable/SwipeLabel';
import type { SwipeHandle } from 'src/shared/ui/Swipeable/useSwipe';
import { Page, Shelf } from '../Shelf';

/** Each control counts what it reports, so that a test can read it. */
function Counted({ name, ...props }: { name: string; disabled?: boolean; type?: 'pink' | 'red' }) {
  // Gives the reset button access to the control's own state. It is null until the control is
  // mounted, hence the optional call.
  const control = useRef<SwipeHandle>(null);
  // Counted with an updater function, so reports that arrive before the next render are all added.
  // The total outlives a reset: a confirmed swipe, a reset and another confirmed swipe read "2
  // confirmed, 0 refused".
  const [swipes, setSwipes] = useState(0);
  const [refusals, setRefusals] = useState(0);
  return (
    <Shelf title={name}>
      <SwipeableButton
        {...props}
        ref={control}
        testID={name}
        onSwipe={() => setSwipes((count) => count + 1)}
        onTouchDisabled={() => setRefusals((count) => count + 1)}
      >
        <SwipeLabel>Swipe to confirm</SwipeLabel>
      </SwipeableButton>
      <TextStyles.Footnote
        testID={`${name}-count`}
      >{`${swipes} confirmed, ${refusals} refused`}</TextStyles.Footnote>
      <Button size={ButtonSize.SMALL} onPress={() => control.current?.reset()} testID={`${name}-reset`}>
        Reset
      </Button>
    </Shelf>
  );
}

/**
 * Names must differ, since the test ids are built from them: "pink" gives pink, pink-count and
 * pink-reset.
 */
export default function Swipe() {
  return (
    <Page>
      <Counted name="pink" />
      <Counted name="red" type="red" />
      <Counted name="disabled" disabled />
      <Shelf title="plain text">
        <Swipeable>A long label that needs more than one line to be read</Swipeable>
        <Swipeable>Zur Zahlungsbestätigung nach rechts wischen</Swipeable>
        <Swipeable type="red" disabled>
          Swipe to remove
        </Swipeable>
      </Shelf>
    </Page>
  );
}
