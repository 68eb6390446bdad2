import type { Rect } from './camera';

type Size = Pick<Rect, 'width' | 'height'>;

/** Converts an area of the camera's picture to coordinates of the view, which shows the picture in "cover" mode. */
export function coverRect(part: Rect, picture: Size, view: Size, isMirrored: boolean): Rect {
  const scale = Math.max(view.width / picture.width, view.height / picture.height);
  const width = part.width * scale;
  const x = part.x * scale + (view.width - picture.width * scale) / 2;
  return {
    x: isMirrored ? view.width - x - width : x,
    y: part.y * scale + (view.height - picture.height * scale) / 2,
    width,
    height: part.height * scale,
  };
}
