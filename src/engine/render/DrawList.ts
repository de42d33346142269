import type { Material } from '../assets/Material';
import type { Texture2D } from '../assets/Texture2D';
import { swapRedAndBlue } from './color';
import { EffectQuads, QUAD_INDICES, type Quads } from './EffectQuads';
import type { BlendMode, MeshRun } from './MeshRun';

/** Words of 32 bits for one vertex: x, y, u, v, colour, overlay, texture slot and grey flag. */
export const VERTEX_WORDS = 7;
/** Number of textures in one draw call. Every phone supports at least this many. */
export const TEXTURE_SLOTS = 8;

/** In pixels of the canvas, y up. */
export interface ClipRect {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** A rectangle in the painted node's space, and the part of the texture in it, from the texture's top left corner. */
export interface Quad {
  left: number;
  bottom: number;
  right: number;
  top: number;
  u0: number;
  vTop: number;
  u1: number;
  vBottom: number;
}

/** The vertices that `triangles` reads. */
export interface Triangles {
  positions: ArrayLike<number>;
  uvs: ArrayLike<number>;
  indices: ArrayLike<number>;
}

/** One draw call: a range of indices with the same textures, blend mode and clipping. */
export interface DrawCall {
  firstIndex: number;
  indexCount: number;
  /** The textures by slot. Null stands for plain white. */
  textures: (Texture2D | null)[];
  blend: BlendMode;
  clip: ClipRect | null;
  /** The material of quads with their own shader, whose indices refer to `effects`. Otherwise null. */
  material: Material | null;
}

/**
 * Everything that one frame draws, as triangles in pixels of the canvas. Components write themselves into it in the
 * units of their node. The arrays are used again for every frame.
 */
export class DrawList {
  floats = new Float32Array(VERTEX_WORDS * 4096);
  words = new Uint32Array(this.floats.buffer);
  indices = new Uint32Array(6 * 1024);
  vertexCount = 0;
  indexCount = 0;
  readonly effects = new EffectQuads();
  readonly calls: DrawCall[] = [];
  callCount = 0;

  /** Matrix from the painted node's space to pixels. */
  a = 1;
  b = 0;
  c = 0;
  d = 1;
  tx = 0;
  ty = 0;
  /** Opacity of the painted node, 0 to 1. */
  alpha = 1;
  isGray = false;
  /** 0xaabbggrr, a colour that covers everything painted, with its own opacity. */
  overlay = 0;
  /** The whole canvas. The next one is the part that is drawn on at present. */
  private readonly canvas: ClipRect = { left: 0, bottom: 0, right: 0, top: 0 };
  private visible: ClipRect = this.canvas;
  private clip: ClipRect | null = null;
  private call: DrawCall | null = null;
  private slot = 0;
  private color = 0;

  /** In pixels. */
  begin(width: number, height: number): void {
    this.canvas.right = width;
    this.canvas.top = height;
    // Emptied, so that a finished frame keeps no texture in memory.
    for (let i = 0; i < this.callCount; i++) this.calls[i].textures.length = 0;
    this.vertexCount = this.indexCount = this.callCount = 0;
    this.effects.quadCount = 0;
    this.clip = null;
    this.visible = this.canvas;
    this.call = null;
  }

  get clipRect(): ClipRect | null {
    return this.clip;
  }

  /** Limits drawing to the rectangle, until the next call. */
  setClip(clip: ClipRect | null): void {
    if (clip === this.clip) return;
    this.clip = clip;
    this.visible = clip ?? this.canvas;
    this.call = null;
  }

  /** Sets the texture and colour of the next quads. 0xbbggrr is multiplied with the texture. Null is plain white. */
  use(texture: Texture2D | null, color: number): void {
    this.slot = this.slotOf(texture, 'normal');
    this.color = this.pack(color, this.alpha);
  }

  /** Paints a rectangle, moved by x and y. */
  quad(quad: Readonly<Quad>, x = 0, y = 0): void {
    const left = quad.left + x;
    const right = quad.right + x;
    const bottom = quad.bottom + y;
    const top = quad.top + y;
    // Skipped, as most of a long text in a scroll view would be.
    if (this.isOutside(left, bottom, right, top)) return;
    this.reserve(4, 6);
    const first = this.vertexCount;
    const { u0, vTop, u1, vBottom } = quad;
    this.vertex(left, bottom, u0, vBottom);
    this.vertex(right, bottom, u1, vBottom);
    this.vertex(right, top, u1, vTop);
    this.vertex(left, top, u0, vTop);
    const { indices } = this;
    const at = this.indexCount;
    indices[at] = first;
    indices[at + 1] = first + 1;
    indices[at + 2] = first + 2;
    indices[at + 3] = first;
    indices[at + 4] = first + 2;
    indices[at + 5] = first + 3;
    this.indexCount += 6;
    (this.call as DrawCall).indexCount += 6;
  }

  /** Paints a part of a mesh. */
  triangles(mesh: Triangles, run: MeshRun): void {
    const { positions, uvs, indices } = mesh;
    this.reserve(run.vertexCount, run.indexCount);
    this.slot = this.slotOf(run.texture, run.blend);
    this.color = this.pack(swapRedAndBlue(run.tint), this.alpha * run.alpha);
    const first = this.vertexCount;
    for (let at = run.firstVertex * 2, end = at + run.vertexCount * 2; at < end; at += 2) {
      this.vertex(positions[at], positions[at + 1], uvs[at], uvs[at + 1]);
    }
    for (let i = 0; i < run.indexCount; i++) {
      this.indices[this.indexCount + i] = first + indices[run.firstIndex + i];
    }
    this.indexCount += run.indexCount;
    (this.call as DrawCall).indexCount += run.indexCount;
  }

  /** Paints quads with their own shader. If both materials look alike, they join the draw call of the quads before. */
  effect(material: Material, quads: Quads): void {
    const { effects } = this;
    const firstIndex = effects.quadCount * QUAD_INDICES;
    if (!this.call?.material?.looksLike(material)) {
      this.nextCall('normal').material = material;
      (this.call as DrawCall).firstIndex = firstIndex;
    }
    effects.add(quads, this);
    (this.call as DrawCall).indexCount += quads.quadCount * QUAD_INDICES;
  }

  /** Rotated rectangles always count as inside. */
  private isOutside(left: number, bottom: number, right: number, top: number): boolean {
    if (this.b !== 0 || this.c !== 0) return false;
    const { a, d, tx, ty, visible } = this;
    const x0 = a * left + tx;
    const x1 = a * right + tx;
    const y0 = d * bottom + ty;
    const y1 = d * top + ty;
    return (
      (x0 < visible.left && x1 < visible.left) ||
      (x0 > visible.right && x1 > visible.right) ||
      (y0 < visible.bottom && y1 < visible.bottom) ||
      (y0 > visible.top && y1 > visible.top)
    );
  }

  private vertex(x: number, y: number, u: number, v: number): void {
    const { floats, words } = this;
    const at = this.vertexCount++ * VERTEX_WORDS;
    floats[at] = this.a * x + this.c * y + this.tx;
    floats[at + 1] = this.b * x + this.d * y + this.ty;
    floats[at + 2] = u;
    floats[at + 3] = v;
    words[at + 4] = this.color;
    words[at + 5] = this.overlay;
    words[at + 6] = this.slot;
  }

  private pack(color: number, alpha: number): number {
    return ((Math.round(alpha * 255) << 24) | color) >>> 0;
  }

  /** The texture's slot in the present draw call, with the grey flag. If no slot is free, a new call starts. */
  private slotOf(texture: Texture2D | null, blend: BlendMode): number {
    let call = this.call;
    let slot = -1;
    if (call && call.blend === blend && !call.material) {
      slot = call.textures.indexOf(texture);
      if (slot < 0 && call.textures.length < TEXTURE_SLOTS) slot = call.textures.push(texture) - 1;
    }
    if (slot < 0) {
      call = this.nextCall(blend);
      slot = call.textures.push(texture) - 1;
    }
    return this.isGray ? slot | 0x100 : slot;
  }

  private nextCall(blend: BlendMode): DrawCall {
    let call = this.calls[this.callCount];
    if (!call) {
      call = { firstIndex: 0, indexCount: 0, textures: [], blend, clip: null, material: null };
      this.calls.push(call);
    }
    this.callCount++;
    call.firstIndex = this.indexCount;
    call.indexCount = 0;
    call.blend = blend;
    call.clip = this.clip;
    call.material = null;
    this.call = call;
    return call;
  }

  private reserve(vertices: number, indices: number): void {
    const words = (this.vertexCount + vertices) * VERTEX_WORDS;
    if (words > this.floats.length) {
      const grown = new Float32Array(Math.max(words, this.floats.length * 2));
      grown.set(this.floats);
      this.floats = grown;
      this.words = new Uint32Array(grown.buffer);
    }
    if (this.indexCount + indices > this.indices.length) {
      const grown = new Uint32Array(Math.max(this.indexCount + indices, this.indices.length * 2));
      grown.set(this.indices);
      this.indices = grown;
    }
  }
}
