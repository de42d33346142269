import {
  DOMAdapter,
  Geometry,
  GlProgram,
  getMaxFragmentPrecision,
  ImageSource,
  Shader,
  State,
  Texture,
  TextureSource,
  Ticker,
  UniformGroup,
  WebGLRenderer,
} from 'pixi.js';
import type { Texture2D } from '../assets/Texture2D';
import { GameScreen } from '../camera/GameScreen';
import type { GlyphAtlas } from '../text/GlyphAtlas';
import { GlyphPage } from '../text/GlyphPage';
import { parseColor } from './color';
import type { DrawBackend } from './Drawing';
import { type ClipRect, type DrawCall, type DrawList, VERTEX_WORDS } from './DrawList';
import type { BlendMode } from './MeshRun';
import { PixiEffects } from './PixiEffects';
import { commonUniforms, frameBuffer } from './pixiParts';
import { fragmentShader, vertexShader } from './shaders';

const BLEND_MODES = { normal: 'normal', additive: 'add', multiply: 'multiply', screen: 'screen' } as const;

/** Draws on a canvas through the rendering library: its textures, buffers and shaders, not its scene graph. */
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
  private readonly vectors = new Set<Texture2D>();
  private vectorScale = GameScreen.scale;

  private constructor(
    private readonly renderer: WebGLRenderer,
    private readonly atlas: GlyphAtlas,
  ) {
    this.effects = new PixiEffects(renderer);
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
    // The library would fall back to an older version, which does not know our shaders.
    const context = canvas.getContext('webgl2', { alpha: false, antialias: false, depth: false, stencil: true });
    if (!context) throw new Error('The browser offers no WebGL 2');
    askOwnContext(context);
    const renderer = new WebGLRenderer();
    const { width, height } = GameScreen;
    // Textures go when their assets do: the library's own clean-up would see them unused by its scene, whose
    // parts are not loaded either.
    await renderer.init({ canvas, context, width, height, gcActive: false, hello: false, skipExtensionImports: true });
    // It runs in every frame of the screen, for that clean-up alone.
    Ticker.system.stop();
    return new PixiBackend(renderer, atlas);
  }

  prepare(): void {
    const { renderer } = this;
    const { width, height } = GameScreen;
    if (renderer.width !== width || renderer.height !== height) renderer.resize(width, height, 1);
    this.atlas.tidy();
    if (GameScreen.scale > this.vectorScale) this.redrawVectors();
  }

  draw(list: DrawList, background: string): void {
    const { renderer, uniforms } = this;
    const { width, height } = GameScreen;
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
      const call = list.calls[i] as DrawCall;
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
    // Not before: a page that is new to the library would take the place of the texture bound last.
    if (texture instanceof GlyphPage && texture.patches.length > 0) this.upload(texture, source);
  };

  /** On a larger screen vector pictures would look soft: they are drawn again when they are next seen. */
  private redrawVectors(): void {
    this.vectorScale = GameScreen.scale;
    for (const texture of [...this.vectors]) {
      texture.view?.destroy();
      texture.view = null;
    }
  }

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
    if (!source) {
      source = makeSource(texture);
      texture.view = source;
      if (texture.source instanceof HTMLImageElement) {
        this.vectors.add(texture);
        source.once('destroy', () => this.vectors.delete(texture));
      }
    }
    return source;
  }

  /** Puts new characters into their places without sending the whole page again. */
  private upload(page: GlyphPage, source: TextureSource): void {
    const { gl, texture } = this.renderer;
    const page2d = texture.getGlSource(source).texture;
    // The library remembers what it bound and set; all is left as it was.
    const bound = gl.getParameter(gl.TEXTURE_BINDING_2D) as WebGLTexture | null;
    const isMultiplying = gl.getParameter(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL) as boolean;
    gl.bindTexture(gl.TEXTURE_2D, page2d);
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true);
    for (const { x, y, width, height, pixels } of page.patches) {
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, pixels);
    }
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, isMultiplying);
    gl.bindTexture(gl.TEXTURE_2D, bound);
    page.patches.length = 0;
  }
}

/** The library would make a second context to ask how exactly the card reckons, and keep it for ever. */
function askOwnContext(context: WebGL2RenderingContext): void {
  const adapter = DOMAdapter.get();
  const createCanvas = () => ({ getContext: () => context });
  DOMAdapter.set({ ...adapter, createCanvas: createCanvas as never });
  getMaxFragmentPrecision();
  DOMAdapter.set(adapter);
}

function clearColorOf(text: string): [number, number, number, number] {
  const color = parseColor(text);
  return [(color & 0xff) / 255, ((color >> 8) & 0xff) / 255, (color >> 16) / 255, 1];
}

function makeSource(texture: Texture2D): TextureSource {
  const { source, width, height } = texture;
  if (!source) return new TextureSource({ width, height });
  return new ImageSource({
    resource: source instanceof HTMLImageElement ? rasterize(source, width, height) : source,
    // An image bitmap was multiplied when it was made, and no upload changes it.
    alphaMode: source instanceof ImageBitmap ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload',
  });
}

/** Vector pictures are drawn at the resolution of the screen, so that their lines stay sharp. */
function rasterize(image: HTMLImageElement, width: number, height: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.ceil(width * GameScreen.scale));
  canvas.height = Math.max(1, Math.ceil(height * GameScreen.scale));
  // The hint keeps the canvas off the graphics card: one of its own for each picture costs more than it saves.
  canvas.getContext('2d', { willReadFrequently: true })?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas;
}
