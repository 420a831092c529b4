import type { ComponentProps } from 'react';
import { FittedLine } from 'libs/design-kit/FittedLine';
import { useIsNarrow } from 'src/shared/hooks/useIsNarrow';

/** A text of a card's last row. On a narrow phone it shrinks: there words would break, and further lines be cut. */
export function CardLine({ as: Line, ...props }: ComponentProps<typeof FittedLine>) {
  const isNarrow = useIsNarrow();
  return isNarrow ? <FittedLine as={Line} {...props} /> : <Line {...props} />;
}
