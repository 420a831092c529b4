import roadGoodC from 'assets/images/hero/run/road_good_c.webp';
import roadGoodL from 'assets/images/hero/run/road_good_l.webp';
import roadGoodR from 'assets/images/hero/run/road_good_r.webp';
import roadMissC from 'assets/images/hero/run/road_miss_c.webp';
import roadMissL from 'assets/images/hero/run/road_miss_l.webp';
import roadMissR from 'assets/images/hero/run/road_miss_r.webp';
import roadPerfectC from 'assets/images/hero/run/road_perfect_c.webp';
import roadPerfectL from 'assets/images/hero/run/road_perfect_l.webp';
import roadPerfectR from 'assets/images/hero/run/road_perfect_r.webp';
import stepMissC from 'assets/images/hero/run/step_miss_c.webp';
import stepMissL from 'assets/images/hero/run/step_miss_l.webp';
import stepMissR from 'assets/images/hero/run/step_miss_r.webp';
import stepOffC from 'assets/images/hero/run/step_off_c.webp';
import stepOffL from 'assets/images/hero/run/step_off_l.webp';
import stepOffR from 'assets/images/hero/run/step_off_r.webp';
import stepOnC from 'assets/images/hero/run/step_on_c.webp';
import stepOnL from 'assets/images/hero/run/step_on_l.webp';
import stepOnR from 'assets/images/hero/run/step_on_r.webp';
import stepX2OffC from 'assets/images/hero/run/step_x2_off_c.webp';
import stepX2OffL from 'assets/images/hero/run/step_x2_off_l.webp';
import stepX2OffR from 'assets/images/hero/run/step_x2_off_r.webp';
import stepX2OnC from 'assets/images/hero/run/step_x2_on_c.webp';
import stepX2OnL from 'assets/images/hero/run/step_x2_on_l.webp';
import stepX2OnR from 'assets/images/hero/run/step_x2_on_r.webp';
import stepX3OffC from 'assets/images/hero/run/step_x3_off_c.webp';
import stepX3OffL from 'assets/images/hero/run/step_x3_off_l.webp';
import stepX3OffR from 'assets/images/hero/run/step_x3_off_r.webp';
import stepX3OnC from 'assets/images/hero/run/step_x3_on_c.webp';
import stepX3OnL from 'assets/images/hero/run/step_x3_on_l.webp';
import stepX3OnR from 'assets/images/hero/run/step_x3_on_r.webp';
import stepX5OffC from 'assets/images/hero/run/step_x5_off_c.webp';
import stepX5OffL from 'assets/images/hero/run/step_x5_off_l.webp';
import stepX5OffR from 'assets/images/hero/run/step_x5_off_r.webp';
import stepX5OnC from 'assets/images/hero/run/step_x5_on_c.webp';
import stepX5OnL from 'assets/images/hero/run/step_x5_on_l.webp';
import stepX5OnR from 'assets/images/hero/run/step_x5_on_r.webp';
import textGood from 'assets/images/hero/run/text_good.webp';
import textMiss from 'assets/images/hero/run/text_miss.webp';
import textPerfect from 'assets/images/hero/run/text_perfect.webp';
import type { ImageSourcePropType } from 'react-native';
import { HitResult, StepDirection, StepType } from '../../../model/steps';

const { left, center, right } = StepDirection;
const { perfect, good, miss } = HitResult;

type ByLane = Record<StepDirection, ImageSourcePropType>;

/** Tiles before a tap, and after a good one. */
export const stepImages: Record<StepType, Record<'off' | 'on', ByLane>> = {
  [StepType.normal]: {
    off: { [left]: stepOffL, [center]: stepOffC, [right]: stepOffR },
    on: { [left]: stepOnL, [center]: stepOnC, [right]: stepOnR },
  },
  [StepType.x2]: {
    off: { [left]: stepX2OffL, [center]: stepX2OffC, [right]: stepX2OffR },
    on: { [left]: stepX2OnL, [center]: stepX2OnC, [right]: stepX2OnR },
  },
  [StepType.x3]: {
    off: { [left]: stepX3OffL, [center]: stepX3OffC, [right]: stepX3OffR },
    on: { [left]: stepX3OnL, [center]: stepX3OnC, [right]: stepX3OnR },
  },
  [StepType.x5]: {
    off: { [left]: stepX5OffL, [center]: stepX5OffC, [right]: stepX5OffR },
    on: { [left]: stepX5OnL, [center]: stepX5OnC, [right]: stepX5OnR },
  },
};

export const missedStepImages: ByLane = { [left]: stepMissL, [center]: stepMissC, [right]: stepMissR };

export const laneGlows: Record<HitResult, ByLane> = {
  [perfect]: { [left]: roadPerfectL, [center]: roadPerfectC, [right]: roadPerfectR },
  [good]: { [left]: roadGoodL, [center]: roadGoodC, [right]: roadGoodR },
  [miss]: { [left]: roadMissL, [center]: roadMissC, [right]: roadMissR },
};

export const words: Record<HitResult, ImageSourcePropType> = {
  [perfect]: textPerfect,
  [good]: textGood,
  [miss]: textMiss,
};
