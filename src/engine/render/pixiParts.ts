import { Buffer, BufferUsage } from 'pixi.js';
import { TEXTURE_SLOTS } from './DrawList';

/** Creates a buffer with new content in every frame. */
export function frameBuffer(data: Float32Array | Uint32Array): Buffer {
  const usage = data instanceof Uint32Array ? BufferUsage.INDEX : BufferUsage.VERTEX;
  return new Buffer({ data, usage: usage | BufferUsage.COPY_DST, shrinkToFit: false });
}

/** Values for every shader: half of the canvas in pixels, and the slots of the textures. */
export const commonUniforms = () =>
  ({
    uHalfSize: { value: new Float32Array(2), type: 'vec2<f32>' },
    uTextures: {
      value: Int32Array.from({ length: TEXTURE_SLOTS }, (_, slot) => slot),
      type: 'i32',
      size: TEXTURE_SLOTS,
    },
  }) as const;
