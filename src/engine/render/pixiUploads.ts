import { ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';
import { nextTask } from '../host/nextTask';
import type { GlyphPage } from '../text/GlyphPage';

/** A quarter of a megabyte: the browser takes it without waiting for the graphics. Twice as much takes it ten times as long. */
const STRIP_PIXELS = 2 ** 16;
const SLOW_STRIP_MS = 10;

export function imageSourceOf(resource: ImageBitmap | HTMLCanvasElement): ImageSource {
  // An image bitmap was multiplied when it was made, and no upload changes it.
  const alphaMode = resource instanceof ImageBitmap ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload';
  return new ImageSource({ resource, alphaMode });
}

/** Sends a picture to the graphics between the frames. In one piece a large one would hold up the first that shows it. */
export async function uploadInStrips(renderer: WebGLRenderer, bitmap: ImageBitmap): Promise<TextureSource> {
  const { width, height } = bitmap;
  const source = imageSourceOf(bitmap);
  // Told of no way to upload it, the library only makes room. It needs its way again when the context is restored.
  const { uploadMethodId } = source;
  source.uploadMethodId = 'unknown';
  renderer.texture.initSource(source);
  source.uploadMethodId = uploadMethodId;
  let rows = Math.ceil(STRIP_PIXELS / width);
  for (let top = 0, next = 0; top < height; top = next) {
    if (top > 0) await nextTask();
    const began = performance.now();
    const count = Math.min(rows, height - top);
    writeTo(renderer, source, (gl) => {
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, top);
      gl.texSubImage2D(gl.TEXTURE_2D, 0, 0, top, width, count, gl.RGBA, gl.UNSIGNED_BYTE, bitmap);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    });
    next = top + count;
    // Some browsers convert the whole picture for every strip: the rest goes at once.
    if (performance.now() - began > SLOW_STRIP_MS) rows = height;
  }
  return source;
}

/** Puts new characters into their places without sending the whole page again. */
export function uploadPatches(renderer: WebGLRenderer, page: GlyphPage, source: TextureSource): void {
  writeTo(renderer, source, (gl) => {
    const isMultiplying = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL) as boolean;
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    for (const { x, y, width, height, pixels } of page.patches) {
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    }
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, isMultiplying);
  });
  page.patches.length = 0;
}

/** The library remembers what it bound and set; all is left as it was. */
function writeTo(
  { gl, texture }: WebGLRenderer,
  source: TextureSource,
  write: (gl: WebGL2RenderingContext) => void,
): void {
  const target = texture.getGlSource(source).texture;
  const bound = gl.getParameter(gl.TEXTURE_BINDING_2D) as WebGLTexture | null;
  gl.bindTexture(gl.TEXTURE_2D, target);
  write(gl);
  gl.bindTexture(gl.TEXTURE_2D, bound);
}
