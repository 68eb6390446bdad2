declare module 'pathkit-wasm' {
  export interface Path {
    stroke(pen: { width: number; join: unknown; cap: unknown }): Path | null;
    transform(...matrix: number[]): Path;
    computeTightBounds(): { fLeft: number; fTop: number; fRight: number; fBottom: number };
    toSVGString(): string;
    /** Returns verbs (move, line, quadratic, conic, cubic, close) with their points; a conic's weight comes last. */
    toCmds(): number[][];
  }
  interface PathKit {
    FromSVGString(d: string): Path;
    StrokeCap: { ROUND: unknown };
    StrokeJoin: { ROUND: unknown };
  }
  export default function load(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
