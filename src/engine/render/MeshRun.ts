import type { Texture2D } from '../assets/Texture2D';

export type BlendMode = 'normal' | 'additive' | 'multiply' | 'screen';

/** One stretch of a mesh that has one texture, one colour and one blend mode. Its indices count from its first vertex. */
export interface MeshRun {
  /** Null is plain white. */
  texture: Texture2D | null;
  /** 0xrrggbb, multiplied with the texture. */
  tint: number;
  /** Beside the node's own. */
  alpha: number;
  blend: BlendMode;
  firstVertex: number;
  vertexCount: number;
  firstIndex: number;
  indexCount: number;
}
