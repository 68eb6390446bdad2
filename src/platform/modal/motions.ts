/** How a view comes in, and for "fadeOut" goes. `up` and `left` are how far below and right of its place it begins. */
export const motions = {
  fadeIn: { opacity: [0, 1], up: 0, left: 0, scale: 1 },
  fadeOut: { opacity: [1, 0], up: 0, left: 0, scale: 1 },
  fadeInUp: { opacity: [0, 1], up: 40, left: 0, scale: 1 },
  fadeInDown: { opacity: [0, 1], up: -40, left: 0, scale: 1 },
  fadeInLeftwards: { opacity: [0, 1], up: 0, left: 24, scale: 1 },
  slideInUp: { opacity: [1, 1], up: 'all', left: 0, scale: 1 },
  zoomIn: { opacity: [0, 1], up: 0, left: 0, scale: 0.94 },
  popIn: { opacity: [0, 1], up: 0, left: 0, scale: 0.5 },
} as const;

export type MotionName = keyof typeof motions;
