import { Node } from '#engine/scene/Node';
import type { EventHandler } from '#framework/core/EventDispatcher';
import { SpineComponent } from './SpineComponent';
import { isSpineEvent, SpineEvent } from './SpineEvent';

/** A node with a skeleton, created in one call: `parent.addChild(new SpineAnimation('fx_shengji', true))`. */
export class SpineAnimation extends Node {
  readonly spine: SpineComponent;

  /**
   * A function is called when the node first becomes active. For a name, the skeleton is loaded then, and with
   * `isPlaying` its first animation starts.
   */
  constructor(start?: (() => void) | string, isPlaying = false) {
    super('SpineAnimation');
    this.spine = this.addComponent(SpineComponent);
    this.spine.initComp();
    if (typeof start === 'function') this.spine.once(SpineEvent.ONINITED, null, start);
    else if (start) this.spine.once(SpineEvent.ONINITED, this, this.load, [start, isPlaying]);
  }

  get idx(): number {
    return this.spine.idx;
  }
  get isReady(): boolean {
    return this.spine.isReady;
  }
  get action(): string {
    return this.spine.action;
  }
  get isLoop(): boolean {
    return this.spine.isLoop;
  }
  get isPause(): boolean {
    return this.spine.isPause;
  }
  get spineUrl(): string {
    return this.spine.spineUrl;
  }
  get playbackRate(): number {
    return this.spine.playbackRate;
  }
  set playbackRate(rate: number) {
    this.spine.playbackRate = rate;
  }

  initByUrl(url: string): Promise<SpineComponent | undefined> {
    return this.spine.initByUrl(url);
  }

  playAni(name: string, loop = false): void {
    this.spine.playAni(name, loop);
  }

  playDefault(loop = false): void {
    this.spine.playDefault(loop);
  }

  pauseAni(): void {
    this.spine.pauseAni();
  }

  stopAni(): void {
    this.spine.stopAni();
  }

  resumeAni(): void {
    this.spine.resumeAni();
  }

  checkHasAnim(name: string): boolean {
    return this.spine.checkHasAnim(name);
  }

  getAnimTime(name?: string): number {
    return this.spine.getAnimTime(name);
  }

  getAniNames(): readonly string[] {
    return this.spine.getAniNames();
  }

  addListener(type: string, caller: unknown, method: EventHandler, args?: unknown[]): this {
    this.spine.on(type, caller, method, args);
    return this;
  }

  offListener(type: string, caller: unknown, method: EventHandler): this {
    this.spine.off(type, caller, method);
    return this;
  }

  /** Events of skeletons come from the skeleton, all others from the node. */
  override once(type: string, caller: unknown, method: EventHandler, args?: unknown[]): this {
    if (!isSpineEvent(type)) return super.once(type, caller, method, args);
    this.spine.once(type, caller, method, args);
    return this;
  }

  override offAll(type?: string): this {
    this.spine.offAll(type);
    // Without a type, only handlers of the skeleton are removed, unless the node is being destroyed.
    return type || !this.isValid ? super.offAll(type) : this;
  }

  override offAllCaller(caller: unknown): this {
    this.spine.offAllCaller(caller);
    return super.offAllCaller(caller);
  }

  clear(): void {
    this.spine.clear();
  }

  /** Called when the node goes back to the pool. */
  disposeObj(): void {
    this.clear();
  }

  private load(url: string, isPlaying: boolean): void {
    void this.spine.initByUrl(url);
    if (isPlaying) this.spine.playDefault();
  }
}
