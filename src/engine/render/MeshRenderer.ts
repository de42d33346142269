import type { NodeRenderer } from '../scene/Node';

export type BlendMode = 'normal' | 'additive' | 'multiply' | 'screen';

/** One stretch of a mesh that has one texture, one colour and one blend mode. */
export interface MeshRun {
  /** The texture asset, as the loader gives it. */
  texture: unknown;
  /** 0xrrggbb, multiplied with the texture. */
  tint: number;
  alpha: number;
  blend: BlendMode;
  firstVertex: number;
  vertexCount: number;
  firstIndex: number;
  indexCount: number;
}

/**
 * A component that draws triangles of its own, such as a skeleton. It rewrites the same arrays and then
 * marks its node dirty with `CONTENT`; the back-end reads them before it draws. Positions count from the
 * node's anchor, y up; texture coordinates count from the upper left corner, 0 to 1. Runs are drawn in
 * their order, and an index counts from the first vertex of its run.
 */
export interface MeshRenderer extends NodeRenderer {
  readonly isMesh: true;
  /** x and y in turn. An array is replaced by a longer one when the mesh outgrows it. */
  readonly positions: Float32Array;
  readonly uvs: Float32Array;
  readonly indices: Uint16Array;
  readonly runs: readonly MeshRun[];
  /** How many of `runs` are in use. */
  readonly runCount: number;
}
