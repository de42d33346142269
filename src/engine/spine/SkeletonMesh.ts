import type { Texture2D } from '../assets/Texture2D';
import type { BlendMode, MeshRun } from '../render/MeshRun';
import { placePoints } from './placePoints';
import { SkeletonClipping } from './SkeletonClipping';
import type { ClippingAttachment, MeshAttachment } from './SkeletonParts';
import type { SkeletonPose } from './SkeletonPose';

/** Another picture for the part in a slot, from a texture of its own. */
export interface PartLook {
  texture: Texture2D;
  /** Offset of the texture coordinates. */
  x: number;
  y: number;
}

/** Red, green and blue, 0 to 1 each. */
export type Tint = readonly [number, number, number];

/** The part of the mesh that belongs to one slot. */
interface MeshPart {
  slot: number;
  attachment: MeshAttachment;
  picture: MeshAttachment['pictures'][number];
  look: PartLook | undefined;
  run: MeshRun;
  /** Index of its first number in `positions` and `uvs`. */
  first: number;
}

/**
 * The triangles of a posed skeleton, from back to front. Neighbours with the same texture, colour and blend mode are
 * one run. While the slots show the same attachments, only their points are moved.
 */
export class SkeletonMesh {
  positions = new Float32Array(128);
  uvs = new Float32Array(128);
  indices = new Uint16Array(128);
  readonly runs: MeshRun[] = [];
  runCount = 0;
  private vertexCount = 0;
  private indexCount = 0;
  private readonly parts: MeshPart[] = [];
  private readonly clipping = new SkeletonClipping();
  private isClipped = false;

  /** `looks` has an entry for each slot with another picture than the skeleton's own. */
  build(pose: SkeletonPose, tint: Tint, looks: readonly (PartLook | undefined)[]): void {
    if (this.isClipped || !this.movePoints(pose, tint, looks)) this.rebuild(pose, tint, looks);
  }

  /** Moves the points of the last mesh. False if a slot shows another attachment, or a run has several colours. */
  private movePoints(pose: SkeletonPose, tint: Tint, looks: readonly (PartLook | undefined)[]): boolean {
    const { parts } = this;
    let count = 0;
    let run: MeshRun | null = null;
    for (let i = 0; i < pose.order.length; i++) {
      const slot = pose.order[i];
      const attachment = pose.shown[slot];
      if (!attachment) continue;
      if (attachment.kind === 'clipping') return false;
      if (attachment.kind !== 'mesh') continue;
      const alpha = alphaOf(pose, slot, attachment);
      if (alpha <= 0) continue;
      const part = parts[count++];
      if (part?.slot !== slot || part.attachment !== attachment || part.look !== looks[slot]) return false;
      if (part.picture !== pictureOf(pose, slot, attachment)) return false;
      const color = tintOf(pose, slot, attachment, tint);
      if (part.run !== run) {
        run = part.run;
        run.tint = color;
        run.alpha = alpha;
      } else if (run.tint !== color || run.alpha !== alpha) return false;
      const { bone } = pose.data.slots[slot];
      const deform = pose.deforms[slot];
      placePoints(pose.world, bone, attachment.points, deform, this.positions, part.first);
    }
    return count > 0 && count === parts.length;
  }

  private rebuild(pose: SkeletonPose, tint: Tint, looks: readonly (PartLook | undefined)[]): void {
    this.vertexCount = this.indexCount = this.runCount = this.parts.length = 0;
    this.isClipped = false;
    let lastClipped = -1;
    for (const slot of pose.order) {
      const attachment = pose.shown[slot];
      if (attachment?.kind === 'clipping') {
        this.startClipping(pose, slot, attachment);
        lastClipped = attachment.endSlot;
      } else if (attachment?.kind === 'mesh') {
        this.add(pose, slot, attachment, tint, looks[slot]);
      }
      if (slot === lastClipped) this.clipping.end();
    }
    this.clipping.end();
  }

  private startClipping(pose: SkeletonPose, slot: number, { points }: ClippingAttachment): void {
    const outline = new Float32Array(points.count * 2);
    placePoints(pose.world, pose.data.slots[slot].bone, points, pose.deforms[slot] ?? null, outline, 0);
    this.clipping.start(outline, points.count);
    this.isClipped = true;
  }

  private add(pose: SkeletonPose, slot: number, mesh: MeshAttachment, tint: Tint, look: PartLook | undefined): void {
    const { data } = pose;
    const slotData = data.slots[slot];
    const { points } = mesh;
    const alpha = alphaOf(pose, slot, mesh);
    if (alpha <= 0) return;
    const color = tintOf(pose, slot, mesh, tint);
    const picture = pictureOf(pose, slot, mesh);
    const texture = look?.texture ?? data.textures[picture.page];
    const run = this.runFor(texture, color, alpha, slotData.blend);
    this.reserve(points.count, mesh.indices.length);
    const first = this.vertexCount * 2;
    this.parts.push({ slot, attachment: mesh, picture, look, run, first });
    placePoints(pose.world, slotData.bone, points, pose.deforms[slot] ?? null, this.positions, first);
    this.uvs.set(picture.uvs, first);
    if (look) {
      for (let i = first; i < first + picture.uvs.length; i += 2) {
        this.uvs[i] += look.x;
        this.uvs[i + 1] = this.uvs[i + 1] + look.y;
      }
    }
    if (this.clipping.isActive) {
      const end = first + points.count * 2;
      this.clipping.clip(this.positions.subarray(first, end), this.uvs.subarray(first, end), mesh.indices);
      const { positions, uvs, indices } = this.clipping;
      this.reserve(positions.length / 2, indices.length);
      this.positions.set(positions, first);
      this.uvs.set(uvs, first);
      this.close(run, positions.length / 2, indices);
    } else {
      this.close(run, points.count, mesh.indices);
    }
  }

  /** Ends a part: counts its vertices, and adds their index to the triangles. */
  private close(run: MeshRun, vertexCount: number, triangles: ArrayLike<number>): void {
    const { indices } = this;
    for (let i = 0; i < triangles.length; i++) {
      indices[this.indexCount + i] = run.vertexCount + triangles[i];
    }
    this.indexCount += triangles.length;
    this.vertexCount += vertexCount;
    run.indexCount += triangles.length;
    run.vertexCount += vertexCount;
  }

  private runFor(texture: Texture2D, tint: number, alpha: number, blend: BlendMode): MeshRun {
    const last = this.runs[this.runCount - 1];
    if (this.runCount > 0 && last && last.texture === texture && last.tint === tint) {
      if (last.alpha === alpha && last.blend === blend) return last;
    }
    let run = this.runs[this.runCount];
    if (!run) {
      run = { texture, tint, alpha, blend, firstVertex: 0, vertexCount: 0, firstIndex: 0, indexCount: 0 };
      this.runs.push(run);
    }
    this.runCount++;
    run.texture = texture;
    run.tint = tint;
    run.alpha = alpha;
    run.blend = blend;
    run.firstVertex = this.vertexCount;
    run.firstIndex = this.indexCount;
    run.vertexCount = run.indexCount = 0;
    return run;
  }

  private reserve(vertices: number, indices: number): void {
    const numbers = (this.vertexCount + vertices) * 2;
    if (numbers > this.positions.length) {
      this.positions = copyInto(new Float32Array(numbers * 2), this.positions);
      this.uvs = copyInto(new Float32Array(numbers * 2), this.uvs);
    }
    const needed = this.indexCount + indices;
    if (needed > this.indices.length) this.indices = copyInto(new Uint16Array(needed * 2), this.indices);
  }
}

function pictureOf(pose: SkeletonPose, slot: number, mesh: MeshAttachment): MeshPart['picture'] {
  const shown = pose.pictures[slot];
  return mesh.pictures[shown < 0 ? mesh.firstPicture : shown] ?? mesh.pictures[0];
}

function alphaOf(pose: SkeletonPose, slot: number, mesh: MeshAttachment): number {
  return pose.channels[pose.slotChannel(slot) + 3] * mesh.color[3];
}

/** The colours of slot, picture and skeleton multiplied, as 0xrrggbb. */
function tintOf(pose: SkeletonPose, slot: number, { color }: MeshAttachment, tint: Tint): number {
  const at = pose.slotChannel(slot);
  const red = pose.channels[at] * color[0] * tint[0];
  const green = pose.channels[at + 1] * color[1] * tint[1];
  const blue = pose.channels[at + 2] * color[2] * tint[2];
  return ((red * 255 + 0.5) << 16) | ((green * 255 + 0.5) << 8) | (blue * 255 + 0.5);
}

function copyInto<T extends Float32Array | Uint16Array>(grown: T, old: T): T {
  grown.set(old);
  return grown;
}
