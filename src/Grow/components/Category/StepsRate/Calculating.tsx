/*
 * Shows a single status line with moving dots, worded either for the first collection of steps or
 * for a later recalculation.
 */
import { useCallback, useState } from 'react';
import { FormattedMessage } from 'react-intl';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { TextStyles } from 'src/shared/design';
import { useSetInterval } from 'src/shared/hooks/useSetInterval';

const messages = {
  initialCollecting: {
    id: 'Grow.components.Category.StepsRate.Calculating.initialCollecting',
    defaultMessage: 'We’re collecting steps {dots}',
  },
  title: { id: 'Grow.components.Category.StepsRate.Calculating.title', defaultMessage: 'Calculating {dots}' },
};

export function Calculating({ initial = false }: { initial?: boolean }) {
  const [dots, setDots] = useState('');
  // Ticks run through '', '.', '..', '...' and back to ''. The updater form reads the latest dots,
  // so the callback needs no dependencies and keeps its identity between renders.
  useSetInterval(
    useCallback(() => setDots((before) => (before === '...' ? '' : `${before}.`)), []),
    500,
  );
  return (
    <FittedLine as={TextStyles.TitleS}>
      <FormattedMessage {...(initial ? messages.initialCollecting : messages.title)} values={{ dots }} />
    </FittedLine>
  );
}
