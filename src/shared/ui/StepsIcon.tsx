import { useIntl } from 'react-intl';
import { G, Path, type SvgProps } from 'react-native-svg';
import { stepsSign } from 'libs/design-kit/icons/signs';
import { ScalableSvg } from './ScalableSvg';

const COLOR = '#FFDDEB';
const [leftSole, leftHeel, rightSole, rightHeel] = stepsSign.path.split(/(?=M)/);

const messages = {
  name: { id: 'shared.ui.StepsIcon.name', defaultMessage: 'steps' },
};

/** A pair of footprints, the right one fainter, before numbers of steps. Elsewhere it takes an empty label. */
export const StepsIcon = (props: SvgProps) => (
  <ScalableSvg size={[19, 26]} aria-label={useIntl().formatMessage(messages.name)} {...props}>
    <G transform="translate(0 0.8) scale(0.2436)" fill={COLOR}>
      <Path d={`${leftSole}${leftHeel}`} />
      <G opacity={0.8}>
        <Path d={`${rightSole}${rightHeel}`} opacity={0.8} />
      </G>
    </G>
  </ScalableSvg>
);
