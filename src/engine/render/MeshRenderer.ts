import { component } from '../scene/ClassRegistry';
import { Renderer } from './Renderer';
import type { Texture2D } from './Texture2D';

export type BlendMode = 'normal' | 'add' | 'multiply' | 'screen';

/** Triangles with one texture. The arrays may be larger than their counts, so that they can be kept. */
export interface MeshPart {
  texture: Texture2D;
  blendMode: BlendMode;
  /** x, y, u, v of each vertex: node space with y up; v counts from the picture's top edge. */
  vertices: Float32Array;
  /** 0xaabbggrr of each vertex, straight alpha. */
  colors: Uint32Array;
  /** 0x00bbggrr of each vertex, put in place of black; none means black. */
  darkColors?: Uint32Array;
  indices: Uint16Array;
  vertexCount: number;
  indexCount: number;
}

/** Draws triangles that somebody else computes, as skeletons do. */
@component('MeshRenderer')
export class MeshRenderer extends Renderer {
  /** Drawn in this order. */
  readonly parts: MeshPart[] = [];

  /** To be called after `parts`, or anything in them, was changed. */
  changed(): void {
    this.markContent();
  }
}
