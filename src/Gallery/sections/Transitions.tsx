/*
 * Writes down which transition callbacks a screen receives, and in what order, while it is being
 * opened. The screen is handed to Routes as its page, and the callbacks append to a list that the
 * screen itself displays.
 */
import { useState } from 'react';
import { TextStyles } from 'src/shared/design';
import { useScreenTransitionEffect } from 'src/shared/hooks/useScreenTransitionEffect';
import { Routes } from '../Routes';
import { Page, Shelf } from '../Shelf';

function Moments() {
  const [moments, setMoments] = useState<string[]>([]);
  // Makes a handler for one name. The updater appends to the latest list, so two callbacks before
  // the next render are both kept: "focus" then "start" reads "focus, start".
  const noting = (moment: string) => () => setMoments((before) => [...before, moment]);
  useScreenTransitionEffect({
    onFocus: noting('focus'),
    onTransitionStart: noting('start'),
    onTransitionEnd: noting('end'),
  });
  return (
    <Page>
      <Shelf title="what this screen has heard of its opening">
        <TextStyles.BodyL testID="moments">{moments.join(', ')}</TextStyles.BodyL>
      </Shelf>
    </Page>
  );
}

export default function Transitions() {
  return <Routes page={Moments} others={[]} />;
}
