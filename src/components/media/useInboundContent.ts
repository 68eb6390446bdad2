import type { Rect } from '@/platform/camera/camera';

/** Code as reported by the camera, whose fields depend on the platform. */
export interface ReportedCode {
  data?: string | undefined;
  value?: string | undefined;
  bounds?: Bounds | undefined;
}
interface Bounds {
  origin: { x: number | string; y: number | string };
  size: { width: number | string; height: number | string };
}

export interface ReadCode {
  data: string;
}

/** Returns the first code that lies completely inside the region. Not a hook, despite its name. */
export function useInboundContent(
  reported: ReportedCode | readonly ReportedCode[] | string | null | undefined,
  region: Partial<Rect>,
): ReadCode | string | false {
  if (!reported) return false;
  if (typeof reported === 'string') return reported;
  for (const code of [reported].flat()) {
    const data = code.data || code.value;
    if (data && !data.includes('error') && isInside(code.bounds, region)) return { data };
  }
  return false;
}

function isInside(bounds: Bounds | undefined, region: Partial<Rect>) {
  if (!bounds) return false;
  const { x = NaN, y = NaN, width = NaN, height = NaN } = region;
  const [left, top] = [Number(bounds.origin.x), Number(bounds.origin.y)];
  return (
    x < left && y < top && x + width > left + Number(bounds.size.width) && y + height > top + Number(bounds.size.height)
  );
}
