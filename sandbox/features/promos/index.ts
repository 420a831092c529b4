/*
 * A feature that adds no endpoints, controls, flags or furnishing.
 */
import type { Feature } from '../../world/Feature';

export const promos: Feature = {};
