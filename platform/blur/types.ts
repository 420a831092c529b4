/** Whether a view can blur what lies behind it. Elsewhere a blur would be a mere tint. */
export type CanBlur = boolean;
