import type { Texture2D } from '../assets/Texture2D';
import type { NodeRenderer } from '../scene/Node';

export type BlendMode = 'normal' | 'additive' | 'multiply' | 'screen';

/** One stretch of a mesh that has one texture, one colour and one blend mode. */
export interface MeshRun {
  /** Null is plain white. */
  texture: Texture2D | null;
  /** 0xrrggbb, multiplied with the texture. The component's own `color` is in it already. */
  tint: number;
  /** The node's `alpha` is not in it. */
  alpha: number;
  blend: BlendMode;
  firstVertex: number;
  vertexCount: number;
  firstIndex: number;
  indexCount: number;
}

/**
 * A component that draws triangles of its own, such as a skeleton. Whenever they change it calls its
 * node's `markDirty`; the back-end then calls `refreshMesh` if the node is to be seen, and reads
 * the rest. Positions count from the node's anchor, y up; texture coordinates count from the upper left
 * corner, 0 to 1. Runs are drawn in their order, and their indices count from their own first vertex.
 */
export interface MeshRenderer extends NodeRenderer {
  readonly isMesh: true;
  refreshMesh(): void;
  /** x and y in turn. The arrays are replaced by longer ones when the mesh outgrows them. */
  readonly positions: Float32Array;
  readonly uvs: Float32Array;
  readonly indices: Uint16Array;
  readonly runs: readonly MeshRun[];
  /** How many of `runs` are in use. */
  readonly runCount: number;
}
