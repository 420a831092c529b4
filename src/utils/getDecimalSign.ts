import type { IntlShape } from 'react-intl';

/** For figures that are drawn in pieces. Where points group the thousands, a point would read as one more of them. */
export const getDecimalSign = (intl: IntlShape): string => intl.formatNumber(0.5).charAt(1);

/** For a figure that is a text already, with all the places that it should show. */
export const withDecimalSign = (intl: IntlShape, figure: string) => figure.replace('.', getDecimalSign(intl));
