export interface Movement {
  readonly durationMs: number;
  readonly opacity?: readonly number[];
  readonly scale?: readonly number[];
  /** Angles in degrees. */
  readonly turn?: readonly number[];
}

/**
 * Short animations in response to a press. The values of a list are spread evenly over the duration; the last one is
 * the resting state.
 */
export const effects = {
  bounceIn: { durationMs: 500, opacity: [0, 1, 1, 1, 1], scale: [0.3, 1.15, 0.9, 1.03, 1] },
  flash: { durationMs: 600, opacity: [1, 0, 1, 0, 1] },
  swing: { durationMs: 500, turn: [0, 10, -7, 4, -2, 0] },
} as const satisfies Record<string, Movement>;

export type EffectName = keyof typeof effects;
