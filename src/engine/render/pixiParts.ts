import { Buffer, BufferUsage } from 'pixi.js';
import { TEXTURE_SLOTS } from './DrawList';

/** A buffer whose content comes anew with every frame. */
export function frameBuffer(data: Float32Array | Uint32Array): Buffer {
  const usage = data instanceof Uint32Array ? BufferUsage.INDEX : BufferUsage.VERTEX;
  return new Buffer({ data, usage: usage | BufferUsage.COPY_DST, shrinkToFit: false });
}

/** What every shader gets: half the canvas in pixels, and the slots that its textures are in. */
export const commonUniforms = () =>
  ({
    uHalfSize: { value: new Float32Array(2), type: 'vec2<f32>' },
    uTextures: {
      value: Int32Array.from({ length: TEXTURE_SLOTS }, (_, slot) => slot),
      type: 'i32',
      size: TEXTURE_SLOTS,
    },
  }) as const;
