/*
 * Switches on two interface flags and adds no endpoints.
 */
import type { Feature } from '../../world/Feature';

export const shell: Feature = {
  flags: { feature_navigation_v2: true, feature_bottom_bar_items_animatable: true },
};
