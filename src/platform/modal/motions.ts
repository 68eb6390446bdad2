/** Entry animations; "fadeOut" is an exit. `up` and `left` are the start position's offset below and to the right. */
export const motions = {
  fadeIn: { opacity: [0, 1], up: 0, left: 0, scale: 1 },
  fadeOut: { opacity: [1, 0], up: 0, left: 0, scale: 1 },
  fadeInUp: { opacity: [0, 1], up: 40, left: 0, scale: 1 },
  fadeInDown: { opacity: [0, 1], up: -40, left: 0, scale: 1 },
  // For the top bar: the back button stands on the previous screen as well, and must not seem to vanish.
  fadeInLeftwards: { opacity: [0.5, 1], up: 0, left: 8, scale: 1 },
  slideInUp: { opacity: [1, 1], up: 'all', left: 0, scale: 1 },
  zoomIn: { opacity: [0, 1], up: 0, left: 0, scale: 0.94 },
  popIn: { opacity: [0, 1], up: 0, left: 0, scale: 0.5 },
} as const;

export type MotionName = keyof typeof motions;
