import {
  DOMAdapter,
  Geometry,
  GlProgram,
  getMaxFragmentPrecision,
  Shader,
  State,
  Texture,
  TextureSource,
  Ticker,
  UniformGroup,
  unsafeEvalSupported,
  WebGLRenderer,
} from 'pixi.js';
import type { Texture2D, TextureView } from '../assets/Texture2D';
import { GameScreen } from '../camera/GameScreen';
import { FilePicture } from '../host/FilePicture';
import type { GlyphAtlas } from '../text/GlyphAtlas';
import { GlyphPage } from '../text/GlyphPage';
import { parseColor } from './color';
import type { DrawBackend } from './Drawing';
import { type ClipRect, type DrawCall, type DrawList, VERTEX_WORDS } from './DrawList';
import type { BlendMode } from './MeshRun';
import { PixiEffects } from './PixiEffects';
import { commonUniforms, frameBuffer } from './pixiParts';
import { imageSourceOf, uploadInStrips, uploadPatches } from './pixiUploads';
import { fragmentShader, vertexShader } from './shaders';

const BLEND_MODES = { normal: 'normal', additive: 'add', multiply: 'multiply', screen: 'screen' } as const;

/** Draws on a canvas with the rendering library, using its textures, buffers and shaders, but not its scene graph. */
export class PixiBackend implements DrawBackend {
  private readonly state = State.for2d();
  private readonly uniforms = new UniformGroup(commonUniforms());
  private readonly shader = new Shader({
    glProgram: GlProgram.from({ vertex: vertexShader, fragment: fragmentShader, name: 'scene' }),
    resources: { scene: this.uniforms },
  });
  private readonly vertices = frameBuffer(new Float32Array(1));
  private readonly indices = frameBuffer(new Uint32Array(1));
  private readonly geometry: Geometry;
  private readonly effects: PixiEffects;
  /** The pictures that the graphics have. If the context is lost, they are sent again. */
  private sent = new WeakSet<TextureSource>();

  private constructor(
    private readonly renderer: WebGLRenderer,
    private readonly atlas: GlyphAtlas,
  ) {
    this.effects = new PixiEffects(renderer);
    renderer.canvas.addEventListener('webglcontextrestored', () => {
      this.sent = new WeakSet();
    });
    const stride = VERTEX_WORDS * 4;
    const buffer = this.vertices;
    this.geometry = new Geometry({
      attributes: {
        aPosition: { buffer, format: 'float32x2', stride, offset: 0 },
        aUV: { buffer, format: 'float32x2', stride, offset: 8 },
        aColor: { buffer, format: 'unorm8x4', stride, offset: 16 },
        aOverlay: { buffer, format: 'unorm8x4', stride, offset: 20 },
        aSlot: { buffer, format: 'uint8x4', stride, offset: 24 },
      },
      indexBuffer: this.indices,
    });
  }

  static async start(canvas: HTMLCanvasElement, atlas: GlyphAtlas): Promise<PixiBackend> {
    const { width, height } = GameScreen;
    // Set only if it differs: a canvas that can be drawn on already would get its memory twice.
    if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
    // Created here, as the library might fall back to an older version, which doesn't support our shaders.
    const context = canvas.getContext('webgl2', { alpha: false, antialias: false, depth: false, stencil: true });
    if (!context) throw new Error('The browser offers no WebGL 2');
    askOwnContext(context);
    // If the page's policy forbids the functions that the library generates, it needs this module.
    if (!unsafeEvalSupported()) await import('pixi.js/unsafe-eval');
    const renderer = new WebGLRenderer();
    // Textures are destroyed with their assets. The library's own clean-up would find them unused in its scene graph,
    // which isn't even loaded.
    await renderer.init({ canvas, context, width, height, gcActive: false, hello: false, skipExtensionImports: true });
    // Stopped, as it would run in every frame only for that clean-up.
    Ticker.system.stop();
    return new PixiBackend(renderer, atlas);
  }

  prepare(): void {
    const { renderer } = this;
    const { width, height } = GameScreen;
    if (renderer.width !== width || renderer.height !== height) renderer.resize(width, height, 1);
    this.atlas.tidy();
  }

  async upload(bitmap: ImageBitmap): Promise<TextureView> {
    const source = await uploadInStrips(this.renderer, bitmap);
    this.sent.add(source);
    return source;
  }

  draw(list: DrawList, background: string): void {
    const { renderer, uniforms } = this;
    const { width, height } = GameScreen;
    this.atlas.finish();
    this.setClip(null);
    renderer.renderTarget.bind({
      target: renderer.view.renderTarget,
      clear: true,
      clearColor: clearColorOf(background),
    });
    if (list.callCount === 0) return;
    this.vertices.setDataWithSize(list.floats, list.vertexCount * VERTEX_WORDS, true);
    this.indices.setDataWithSize(list.indices, list.indexCount, true);
    uniforms.uniforms.uHalfSize[0] = width / 2;
    uniforms.uniforms.uHalfSize[1] = height / 2;
    uniforms.update();
    this.effects.upload(list);
    for (let i = 0; i < list.callCount; i++) {
      const call = list.calls[i];
      if (call.indexCount > 0) this.drawCall(call);
    }
    this.setClip(null);
  }

  private drawCall(call: DrawCall): void {
    const { renderer } = this;
    this.setBlend(call.blend);
    this.setClip(call.clip);
    if (call.material) {
      this.effects.draw(call, call.material, this.bind);
      return;
    }
    call.textures.forEach(this.bind);
    renderer.shader.bind(this.shader);
    renderer.geometry.bind(this.geometry, this.shader.glProgram);
    renderer.geometry.draw('triangle-list', call.indexCount, call.firstIndex);
  }

  private readonly bind = (texture: Texture2D | null, slot: number): void => {
    const source = this.sourceOf(texture);
    this.renderer.texture.bind(source, slot);
    if (texture?.source instanceof FilePicture && !this.sent.has(source)) {
      this.sent.add(source);
      forget(source.resource);
    }
    // Done after binding: a page that is new to the library would replace the last bound texture.
    if (texture instanceof GlyphPage && texture.patches.length > 0) uploadPatches(this.renderer, texture, source);
  };

  private setBlend(blend: BlendMode): void {
    this.state.blendMode = BLEND_MODES[blend];
    this.renderer.state.set(this.state);
  }

  private setClip(clip: ClipRect | null): void {
    const { gl } = this.renderer;
    if (!clip) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(clip.left, clip.bottom, clip.right - clip.left, clip.top - clip.bottom);
  }

  private sourceOf(texture: Texture2D | null): TextureSource {
    if (!texture) return Texture.WHITE.source;
    if (!texture.isValid) return Texture.EMPTY.source;
    let source = texture.view as TextureSource | null;
    // On a larger screen, or if it is enlarged, a vector picture would look blurred.
    if (source && texture.source instanceof FilePicture) {
      const isGone = source.resource.width === 0 && !this.sent.has(source);
      if (isGone || source.width < texture.source.widthAt(GameScreen.scale)) {
        source.destroy();
        source = null;
      }
    }
    source ??= makeSource(texture);
    texture.view = source;
    return source;
  }
}

/** Answers the library's question about the card's precision, for which it would create and keep another context. */
function askOwnContext(context: WebGL2RenderingContext): void {
  const adapter = DOMAdapter.get();
  const createCanvas = () => ({ getContext: () => context });
  DOMAdapter.set({ ...adapter, createCanvas: createCanvas as never });
  getMaxFragmentPrecision();
  DOMAdapter.set(adapter);
}

/** Frees the pixels, which would be in memory twice. */
function forget(pixels: ImageBitmap | HTMLCanvasElement): void {
  if ('close' in pixels) pixels.close();
  else pixels.width = pixels.height = 0;
}

function clearColorOf(text: string): [number, number, number, number] {
  const color = parseColor(text);
  return [(color & 0xff) / 255, ((color >> 8) & 0xff) / 255, (color >> 16) / 255, 1];
}

function makeSource({ source, width, height }: Texture2D): TextureSource {
  if (!source) return new TextureSource({ width, height });
  return imageSourceOf(source instanceof FilePicture ? source.pixels(GameScreen.scale) : source);
}
