import type { Material } from '../assets/Material';
import type { DrawList } from '../render/DrawList';
import { Renderer } from '../render/Renderer';
import { component } from '../scene/ClassRegistry';
import type { Node, Point } from '../scene/Node';
import type { SkeletonData } from './SkeletonData';
import { type PartLook, SkeletonMesh, type Tint } from './SkeletonMesh';
import type { SkeletonAnimation, SkeletonEvent } from './SkeletonParts';
import { BONE_WORLD, SkeletonPose } from './SkeletonPose';

/** A node that follows a bone. It must be a child of the skeleton's node. */
export interface SkeletonSocket {
  /** The bone's name, or its path from the root. */
  path: string;
  target: Node;
}

const DEGREES = 180 / Math.PI;
const NO_LOOKS: readonly PartLook[] = [];

/**
 * Plays the animations of a skeleton on its node. Time, listeners and sockets work without a screen, and bones are only
 * calculated when they are needed. Two materials have an effect: "flash" (the component's colour covers the figure) and
 * "doll" (the texture "_Skin", shifted in slot S by the property "use_S_index").
 */
@component('Skeleton')
export class Skeleton extends Renderer {
  timeScale = 1;
  paused = false;
  /** Called when an animation has ended; for a looping one at the end of each round. */
  completeListener: (() => void) | null = null;
  /** Called when another animation has replaced the running one. */
  interruptListener: (() => void) | null = null;
  eventListener: ((event: SkeletonEvent) => void) | null = null;
  sockets: SkeletonSocket[] = [];

  private _customMaterial: Material | null = null;
  private _data: SkeletonData | null = null;
  private pose: SkeletonPose | null = null;
  private animation: SkeletonAnimation | null = null;
  private isLooping = false;
  private isOver = false;
  private time = 0;
  private isPosed = false;
  private isMeshBuilt = false;
  private readonly mesh = new SkeletonMesh();
  private looks: readonly (PartLook | undefined)[] = NO_LOOKS;
  private looksOf: Material | null = null;
  private looksVersion = -1;

  /** Null removes the skeleton. New data is in its setup pose until an animation is set. */
  get skeletonData(): SkeletonData | null {
    return this._data;
  }

  set skeletonData(value: SkeletonData | null) {
    if (this._data === value) return;
    this._data = value;
    this.pose = value && new SkeletonPose(value);
    this.animation = null;
    this.looksVersion = -1;
    this.touch();
  }

  get customMaterial(): Material | null {
    return this._customMaterial;
  }

  set customMaterial(value: Material | null) {
    if (this._customMaterial === value) return;
    this._customMaterial = value;
    this.markContent();
  }

  /** The name of the running animation, or "". */
  get animationName(): string {
    return this.animation?.name ?? '';
  }

  /** Seconds since the beginning of the animation, including all its rounds. */
  get animationTime(): number {
    return this.time;
  }

  set animationTime(seconds: number) {
    this.time = seconds;
    this.isOver = false;
    this.touch();
  }

  /** Only track 0 exists. If there is no such animation, nothing changes and false is returned. */
  setAnimation(_track: number, name: string, loop = false): boolean {
    const next = this._data?.findAnimation(name);
    if (!next) return false;
    if (this.animation) this.interruptListener?.();
    this.animation = next;
    this.isLooping = loop;
    this.animationTime = 0;
    return true;
  }

  /** Ends the animation and shows the setup pose. */
  setToSetupPose(): void {
    this.animation = null;
    this.touch();
  }

  setSkin(name: string): void {
    this.pose?.setSkin(name);
    this.touch();
  }

  /** Calculates bones and sockets now, and not in the next frame. */
  updatePose(): void {
    if (!this.pose || this.isPosed) return;
    const duration = this.animation?.duration ?? 0;
    const time = this.isLooping && duration > 0 ? this.time % duration : Math.min(this.time, duration);
    this.pose.apply(this.animation, time);
    this.isPosed = true;
    this.isMeshBuilt = false;
    if (this.sockets.length > 0) this.moveSockets();
  }

  /** Writes a bone's place in the node's space to `out`. False if there is no such bone. */
  bonePosition(nameOrPath: string, out: Point): boolean {
    const bone = this._data?.findBone(nameOrPath) ?? -1;
    if (!this.pose || bone < 0) return false;
    this.updatePose();
    out.x = this.pose.world[bone * BONE_WORLD + 4];
    out.y = this.pose.world[bone * BONE_WORLD + 5];
    return true;
  }

  override update(dt: number): void {
    if (this.paused || this.isOver || !this.animation) return;
    const { duration } = this.animation;
    const before = this.time;
    this.time += dt * this.timeScale;
    this.touch();
    if (this.eventListener) this.announceEvents(this.animation, before, this.time);
    if (!this.isLooping) {
      this.isOver = this.time >= duration;
      if (this.isOver) this.completeListener?.();
    } else if (duration === 0 || Math.floor(this.time / duration) > Math.floor(before / duration)) {
      this.completeListener?.();
    }
  }

  override lateUpdate(): void {
    if (this.sockets.length > 0) this.updatePose();
  }

  paint(list: DrawList): void {
    if (!this.pose) return;
    this.updatePose();
    const { customMaterial, mesh } = this;
    const isFlashing = customMaterial?.effect === 'flash';
    if (customMaterial !== this.looksOf || (customMaterial && customMaterial.version !== this.looksVersion)) {
      this.readLooks(customMaterial);
    }
    if (!this.isMeshBuilt) {
      mesh.build(this.pose, isFlashing ? WHITE : tintOf(this.color), this.looks);
      this.isMeshBuilt = true;
    }
    // About half opaque, so that the figure is still recognisable.
    if (isFlashing) list.overlay = (0x77000000 | this.tint) >>> 0;
    for (let i = 0; i < mesh.runCount; i++) list.triangles(mesh, mesh.runs[i]);
    list.overlay = 0;
  }

  /** Called when the nodes in the sockets have moved. */
  protected onSocketsMoved(): void {}

  protected override markContent(): void {
    super.markContent();
    this.isMeshBuilt = false;
  }

  private touch(): void {
    this.isPosed = false;
    this.markContent();
  }

  private moveSockets(): void {
    const { world } = this.pose as SkeletonPose;
    for (const { path, target } of this.sockets) {
      const bone = (this._data as SkeletonData).findBone(path) * BONE_WORLD;
      if (bone < 0 || !target.isValid) continue;
      const xx = world[bone];
      const xy = world[bone + 1];
      const yx = world[bone + 2];
      const yy = world[bone + 3];
      const length = Math.hypot(xx, xy);
      target.pos(world[bone + 4], world[bone + 5]);
      target.angle = Math.atan2(xy, xx) * DEGREES;
      target.scaleXY(length, length && (xx * yy - xy * yx) / length);
    }
    this.onSocketsMoved();
  }

  /** Calls the listener for all events after `from` up to `to`, including those of whole rounds between them. */
  private announceEvents(animation: SkeletonAnimation, from: number, to: number): void {
    const { duration, events } = animation;
    const firstRound = this.isLooping && duration > 0 ? Math.floor(from / duration) : 0;
    const lastRound = this.isLooping && duration > 0 ? Math.floor(to / duration) : 0;
    for (let round = firstRound; round <= lastRound; round++) {
      for (const event of events) {
        const time = round * duration + event.time;
        // Events at the very beginning belong to the first step.
        if (time <= to && (time > from || (from === 0 && time === 0))) this.eventListener?.(event);
      }
    }
  }

  private readLooks(material: Material | null): void {
    this.looksOf = material;
    this.looksVersion = material?.version ?? 0;
    this.isMeshBuilt = false;
    const texture = material?.getProperty('_Skin') as PartLook['texture'] | undefined;
    if (material?.effect !== 'doll' || !texture || !this._data) {
      this.looks = NO_LOOKS;
      return;
    }
    this.looks = this._data.slots.map(({ name }) => {
      const shift = material.getProperty(`use_${name}_index`) as Point | undefined;
      return shift && { texture, x: shift.x, y: shift.y };
    });
  }
}

const WHITE: Tint = [1, 1, 1];

function tintOf(color: string): Tint {
  if (color === '#ffffff') return WHITE;
  const rgb = Number.parseInt(color.slice(1), 16);
  return [((rgb >> 16) & 255) / 255, ((rgb >> 8) & 255) / 255, (rgb & 255) / 255];
}
