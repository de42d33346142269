import { Geometry, GlProgram, Shader, UniformGroup, type WebGLRenderer } from 'pixi.js';
import type { Material } from '../assets/Material';
import type { Texture2D } from '../assets/Texture2D';
import { GameScreen } from '../camera/GameScreen';
import { type DrawCall, type DrawList, TEXTURE_SLOTS } from './DrawList';
import { EFFECT_FLOATS, QUAD_CORNERS, QUAD_INDICES } from './EffectQuads';
import { commonUniforms, frameBuffer } from './pixiParts';
import { sdfFragmentShader, sdfVertexShader } from './sdfShader';

interface Color {
  r: number;
  g: number;
  b: number;
  a: number;
}

/** Draws quads with their own material, which are those of distance-field texts. */
export class PixiEffects {
  private readonly shaders = new Map<string, Shader>();
  private readonly vertices = frameBuffer(new Float32Array(1));
  private readonly indices = frameBuffer(new Uint32Array(0));
  private readonly uniforms = new UniformGroup({
    ...commonUniforms(),
    faceColor: { value: new Float32Array(4), type: 'vec4<f32>' },
    outlineColor: { value: new Float32Array(4), type: 'vec4<f32>' },
    underlayColor: { value: new Float32Array(4), type: 'vec4<f32>' },
    glowColor: { value: new Float32Array(4), type: 'vec4<f32>' },
    underlayOffset: { value: new Float32Array(2), type: 'vec2<f32>' },
    face: { value: new Float32Array(4), type: 'vec4<f32>' },
    underlay: { value: new Float32Array(4), type: 'vec4<f32>' },
    glow: { value: new Float32Array(4), type: 'vec4<f32>' },
  });
  private readonly geometry: Geometry;

  constructor(private readonly renderer: WebGLRenderer) {
    const buffer = this.vertices;
    const stride = EFFECT_FLOATS * 4;
    this.geometry = new Geometry({
      attributes: {
        aPosition: { buffer, format: 'float32x3', stride, offset: 0 },
        aUV: { buffer, format: 'float32x2', stride, offset: 12 },
        aColor: { buffer, format: 'float32x4', stride, offset: 20 },
        aColorExtra: { buffer, format: 'float32x4', stride, offset: 36 },
        aPage: { buffer, format: 'float32', stride, offset: 52 },
      },
      indexBuffer: this.indices,
    });
  }

  /** Sends the quads of the frame to the graphics. */
  upload({ effects }: DrawList): void {
    if (effects.quadCount === 0) return;
    this.vertices.setDataWithSize(effects.floats, effects.quadCount * 4 * EFFECT_FLOATS, true);
    if (this.indices.data.length >= effects.quadCount * QUAD_INDICES) return;
    this.indices.data = Uint32Array.from(
      { length: effects.quadCount * 2 * QUAD_INDICES },
      (_, i) => Math.floor(i / QUAD_INDICES) * 4 + (QUAD_CORNERS[i % QUAD_INDICES] as number),
    );
  }

  /** `bind` sets the texture of a slot. */
  draw(call: DrawCall, material: Material, bind: (texture: Texture2D | null, slot: number) => void): void {
    const { renderer, geometry } = this;
    for (let page = 0; page < TEXTURE_SLOTS; page++) {
      const texture = material.getProperty(`texture${page}`) as Texture2D | undefined;
      if (texture) bind(texture, page);
    }
    const shader = this.shaderOf(material);
    this.write(material);
    renderer.shader.bind(shader);
    renderer.geometry.bind(geometry, shader.glProgram);
    renderer.geometry.draw('triangle-list', call.indexCount, call.firstIndex);
  }

  private shaderOf(material: Material): Shader {
    const defines = [...material.defines].filter(([, isOn]) => isOn).map(([name]) => name);
    const key = defines.sort().join(' ');
    let shader = this.shaders.get(key);
    if (!shader) {
      const glProgram = GlProgram.from({ vertex: sdfVertexShader, fragment: sdfFragmentShader(defines), name: 'sdf' });
      shader = new Shader({ glProgram, resources: { sdf: this.uniforms } });
      this.shaders.set(key, shader);
    }
    return shader;
  }

  private write(material: Material): void {
    const { uniforms } = this.uniforms;
    const number = (name: string) => (material.getProperty(name) as number | undefined) ?? 0;
    const setColor = (out: Float32Array, name: string) => {
      const color = material.getProperty(name) as Color | undefined;
      if (color) out.set([color.r / 255, color.g / 255, color.b / 255, color.a / 255]);
    };
    uniforms.uHalfSize.set([GameScreen.width / 2, GameScreen.height / 2]);
    for (const name of ['faceColor', 'outlineColor', 'underlayColor', 'glowColor'] as const) {
      setColor(uniforms[name], name);
    }
    uniforms.underlayOffset.set([number('underlayOffsetX'), number('underlayOffsetY')]);
    uniforms.face.set([number('faceDilate'), number('faceSoftness'), number('outlineThickness'), 0]);
    uniforms.underlay.set([number('underlayDilate'), number('underlaySoftness'), 0, 0]);
    uniforms.glow.set([number('glowOffset'), number('glowInner'), number('glowOuter'), number('glowPower')]);
    this.uniforms.update();
  }
}
