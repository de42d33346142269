// Offered to servers, data and hosts: nothing in the game calls it.

import { EFFECT_FLOATS } from '#engine/render/EffectQuads';
import type { Rgba } from './Rgba';

export interface SdfPosition {
  x: number;
  y: number;
  z: number;
}

/** Where the parts of a vertex lie among its floats. */
const UV = 3;
const COLOR = 5;
const COLOR_EXTRA = 9;
const PAGE = 13;
/** The corners of each quad: bottom left, bottom right, top left, top right. */
const CORNERS = 4;
/** 16-bit indices reach no further. */
export const MAX_QUADS = 16384;

/** The triangles of one text in its node's space. */
export class SdfRenderData {
  floats = new Float32Array(EFFECT_FLOATS * CORNERS * 16);
  quadCount = 0;
  /** The letters have to be laid out again. */
  vertDirty = true;

  clear(): void {
    this.quadCount = 0;
  }

  /** Adds a quad by its four corners; the texture box is given by its left, bottom, right and top. */
  addQuad(corners: readonly number[], uv: readonly [number, number, number, number], page: number): void {
    const first = this.quadCount++ * CORNERS;
    const size = this.quadCount * CORNERS * EFFECT_FLOATS;
    if (size > this.floats.length) {
      const grown = new Float32Array(Math.max(size, this.floats.length * 2));
      grown.set(this.floats);
      this.floats = grown;
    }
    for (let corner = 0; corner < CORNERS; corner++) {
      const at = (first + corner) * EFFECT_FLOATS;
      this.floats[at] = corners[corner * 2];
      this.floats[at + 1] = corners[corner * 2 + 1];
      this.floats[at + 2] = 0;
      this.floats[at + UV] = uv[corner % 2 ? 2 : 0];
      this.floats[at + UV + 1] = uv[corner < 2 ? 1 : 3];
      this.floats.fill(1, at + COLOR, at + PAGE);
      this.floats[at + PAGE] = page;
    }
  }

  setColor({ r, g, b, a }: Rgba): void {
    for (let at = COLOR; at < this.quadCount * CORNERS * EFFECT_FLOATS; at += EFFECT_FLOATS) {
      this.floats[at] = r / 255;
      this.floats[at + 1] = g / 255;
      this.floats[at + 2] = b / 255;
      this.floats[at + 3] = a / 255;
    }
  }

  getColorExtra(quad: number): Rgba[] {
    return this.corners(quad, (at) => ({
      r: this.byteAt(at + COLOR_EXTRA),
      g: this.byteAt(at + COLOR_EXTRA + 1),
      b: this.byteAt(at + COLOR_EXTRA + 2),
      a: this.byteAt(at + COLOR_EXTRA + 3),
    }));
  }

  setColorExtra(quad: number, colors: readonly Rgba[]): void {
    this.corners(quad, (at, corner) => {
      const { r, g, b, a } = colors[corner];
      this.floats.set([r / 255, g / 255, b / 255, a / 255], at + COLOR_EXTRA);
    });
  }

  getPositions(quad: number): SdfPosition[] {
    return this.corners(quad, (at) => ({
      x: this.floats[at],
      y: this.floats[at + 1],
      z: this.floats[at + 2],
    }));
  }

  setPositions(quad: number, positions: readonly SdfPosition[]): void {
    this.corners(quad, (at, corner) => {
      const { x, y, z } = positions[corner];
      this.floats.set([x, y, z], at);
    });
  }

  private corners<T>(quad: number, visit: (at: number, corner: number) => T): T[] {
    return [0, 1, 2, 3].map((corner) => visit((quad * CORNERS + corner) * EFFECT_FLOATS, corner));
  }

  private byteAt(index: number): number {
    return Math.round(this.floats[index] * 255);
  }
}
