/** Floats of one vertex: position 3, texture coordinates 2, colour 4, a second colour 4, page 1. */
export const EFFECT_FLOATS = 14;
/** Two triangles over the corners bottom left, bottom right, top left, top right. */
export const QUAD_CORNERS = [0, 1, 2, 1, 3, 2] as const;
export const QUAD_INDICES = QUAD_CORNERS.length;

/** The source of effect quads, with four vertices each in the node's space. */
export interface Quads {
  floats: Float32Array;
  quadCount: number;
}

/** Matrix from the node's space to pixels. */
interface Placement {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
  alpha: number;
}

/** All quads of a frame that have their own shader, in pixels of the canvas. */
export class EffectQuads implements Quads {
  floats = new Float32Array(0);
  quadCount = 0;

  add({ floats, quadCount }: Quads, { a, b, c, d, tx, ty, alpha }: Placement): void {
    const from = this.quadCount * 4 * EFFECT_FLOATS;
    const size = quadCount * 4 * EFFECT_FLOATS;
    this.quadCount += quadCount;
    if (from + size > this.floats.length) {
      const grown = new Float32Array(Math.max(from + size, this.floats.length * 2));
      grown.set(this.floats);
      this.floats = grown;
    }
    const out = this.floats;
    out.set(floats.subarray(0, size), from);
    for (let at = from; at < from + size; at += EFFECT_FLOATS) {
      const x = out[at];
      const y = out[at + 1];
      out[at] = a * x + c * y + tx;
      out[at + 1] = b * x + d * y + ty;
      out[at + 8] = out[at + 8] * alpha;
    }
  }
}
