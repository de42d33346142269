import type { Texture2D } from '../assets/Texture2D';

export type BlendMode = 'normal' | 'additive' | 'multiply' | 'screen';

/** A part of a mesh with one texture, colour and blend mode. Its indices count from its first vertex. */
export interface MeshRun {
  /** Null is plain white. */
  texture: Texture2D | null;
  /** 0xrrggbb, multiplied with the texture. */
  tint: number;
  /** Multiplied with the node's own opacity. */
  alpha: number;
  blend: BlendMode;
  firstVertex: number;
  vertexCount: number;
  firstIndex: number;
  indexCount: number;
}
