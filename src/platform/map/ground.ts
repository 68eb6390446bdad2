import { drawTown } from './town';
import { drawWorld } from './world';

export interface Tile {
  x: number;
  y: number;
  z: number;
  /** Pixels on a side, at the canvas's scale of 1. */
  size: number;
}

/** Draws one square of the ground: countries from afar, and streets, which are made up, from near. */
export function drawGround(canvas: CanvasRenderingContext2D, tile: Tile) {
  if (tile.z < 9) drawWorld(canvas, tile);
  else drawTown(canvas, tile);
}
