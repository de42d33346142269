import { ImageSource, type TextureSource, type WebGLRenderer } from 'pixi.js';
import { nextTask } from '../host/nextTask';
import type { GlyphPage } from '../text/GlyphPage';

/** A quarter of a megabyte, which the browser accepts without waiting. Twice as much takes ten times as long. */
const STRIP_PIXELS = 2 ** 16;
const SLOW_STRIP_MS = 10;
/** Converting a whole picture of this area takes every browser longer than a quick strip. */
const LARGE_AREA = 2 ** 19;
const QUICK_STRIP_MS = 1;

/** Some browsers convert the whole picture for every strip. True once this one has shown that it doesn't. */
let convertsOnlyStrips = false;

export function imageSourceOf(resource: ImageBitmap | HTMLCanvasElement): ImageSource {
  // An image bitmap is premultiplied already, and the upload doesn't change it.
  const alphaMode = resource instanceof ImageBitmap ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload';
  return new ImageSource({ resource, alphaMode });
}

/** Sends a picture to the graphics between frames, as a large one would delay the first frame that shows it. */
export async function uploadInStrips(renderer: WebGLRenderer, bitmap: ImageBitmap): Promise<TextureSource> {
  const { width, height } = bitmap;
  const source = imageSourceOf(bitmap);
  // Without an upload method the library only reserves the memory. It needs the method again if the context is
  // restored.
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
    const passedMs = performance.now() - began;
    convertsOnlyStrips ||= passedMs < QUICK_STRIP_MS && width * height >= LARGE_AREA;
    // The rest is sent at once if this may have been the whole picture. Otherwise the device was only busy.
    if (passedMs > SLOW_STRIP_MS && !convertsOnlyStrips) rows = height;
  }
  return source;
}

/** Sends only the new characters of a page, and not the whole page. */
export function uploadPatches(renderer: WebGLRenderer, page: GlyphPage, source: TextureSource): void {
  writeTo(renderer, source, (gl) => {
    const isMultiplying = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL) as boolean;
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    for (const { x, y, width, height, pixels } of page.patches) {
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels as Uint8Array);
    }
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, isMultiplying);
  });
  page.patches.length = 0;
}

/** Writes to a texture. The library remembers what it has bound and set, so everything is restored afterwards. */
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
