import { Host } from '#engine/host/Host';
import { component } from '#engine/scene/ClassRegistry';
import type { Point } from '#engine/scene/Node';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import type { LateViewer } from '#framework/loader/LateAssets';
import { SpineEvent } from './SpineEvent';
import { SpineSkeletonExt } from './SpineSkeletonExt';

/**
 * Shows a skeleton by its name. It holds one reference to it, and gives that back when another one is requested or the
 * component is destroyed. An animation requested during the loading starts when the skeleton is ready.
 */
@component('SpineComponent')
export class SpineComponent extends SpineSkeletonExt implements LateViewer {
  static NX_FLAG = 'SpineComponent';
  readonly NX_FLAG = 'SpineComponent';
  /** Called when the nodes that follow bones have moved. */
  onSyncAttachedNodeFunc: (() => void) | null = null;

  private _spineUrl = '';
  /** The name with which the present data was requested. */
  private shownUrl = '';
  /** The name requested last, if it could not be loaded. */
  private missedUrl = '';
  private _animNames: readonly string[] | null = null;
  private _curActionName = '';
  private _isLoop = false;
  /** True if the first animation is requested, whatever its name. */
  private isDefault = false;
  private _playbackRate = 1;
  /** True if the data came with the layout, and not from the loader. */
  private _curIsStaticRes = true;
  private _isCompInit = false;
  /** True if the animation was running when the component was disabled. */
  private isInterrupted = false;

  override onLoad(): void {
    this.initComp();
    this.event(SpineEvent.ONINITED);
  }

  override onEnable(): void {
    this.initComp();
    if (this.isInterrupted) this.resumeAni();
    this.isInterrupted = false;
  }

  override onDisable(): void {
    const wasRunning = !this.paused;
    this.pauseAni();
    this.isInterrupted = wasRunning;
  }

  override onNXDestroy(): void {
    if (!this._isCompInit) App.log.warn('onDestroy还没初始化：', this.node.name);
    this._spineUrl = this.missedUrl = this._curActionName = '';
    this.paused = true;
    this.clearEvent();
    this.releaseData();
  }

  /** Called when the node first becomes active. Call it earlier to use the component before that. */
  initComp(): void {
    if (this._isCompInit) return;
    this._isCompInit = true;
    this._curIsStaticRes = this.skeletonData !== null;
    this._spineUrl = this.shownUrl = this.skeletonData?.name ?? '';
  }

  get isReady(): boolean {
    return this.isValid && this.skeletonData?.isValid === true;
  }

  get spineData(): SkeletonData | null {
    return this.isReady ? this.skeletonData : null;
  }

  get spineUrl(): string {
    return this._spineUrl;
  }

  /** The name of the requested animation. */
  get action(): string {
    return this._curActionName;
  }

  get isLoop(): boolean {
    return this._isLoop;
  }

  get isPause(): boolean {
    return !this.isReady || this.paused;
  }

  /** The speed: 2 plays twice as fast. */
  get playbackRate(): number {
    if (this.isReady) this._playbackRate = this.timeScale;
    return this._playbackRate;
  }
  set playbackRate(rate: number) {
    this._playbackRate = rate;
    if (this.isReady) this.timeScale = rate;
  }

  /**
   * Loads a skeleton. Resolves with the component when it is shown, or with undefined if it isn't. Of several requests
   * the last counts. `catchUp` starts the animation where it would be without the time for loading.
   */
  async initByUrl(url: string, catchUp = false): Promise<this | undefined> {
    if (!this._isCompInit) {
      if (App.config?.isDebug) {
        App.log.warn('设置url失败,原因：spine组件还未初始化过,检查是否激活过,节点->', this.node.name);
      }
      return undefined;
    }
    this.missedUrl = '';
    if (url === this._spineUrl) return undefined;
    this._spineUrl = url;
    if (!url) {
      this.releaseData();
      return undefined;
    }
    const askedAt = App.timer.currTimer;
    const loaded = App.loader.get(url, SkeletonData) ?? (await App.loader.loadOne(url, SkeletonData, this));
    if (!this.isValid) {
      App.log.warn('spine节点已经被销毁了');
      return undefined;
    }
    if (!loaded) {
      App.log.warn(`找不到spine:${url}`);
      // Reset, so that the skeleton can be requested again, unless another one has been requested meanwhile.
      if (this._spineUrl === url) {
        this._spineUrl = this.isReady ? this.shownUrl : '';
        this.missedUrl = url;
      }
      return undefined;
    }
    const wanted = this._spineUrl ? App.loader.get(this._spineUrl, SkeletonData) : null;
    if (!wanted || (this.isReady && wanted.compare(this.skeletonData))) return undefined;
    this.show(wanted.imlp(), catchUp ? App.timer.currTimer - askedAt : 0);
    return this;
  }

  misses(url: string): boolean {
    return url === this.missedUrl;
  }

  showLate(url: string): void {
    void this.initByUrl(url);
  }

  /** Plays an animation. An empty name pauses. If `start`, in milliseconds, is beyond the end, it is ignored. */
  playAni(name: string, loop = false, start = 0): void {
    if (!name) {
      this.pauseAni();
      return;
    }
    this._curActionName = name;
    this._isLoop = loop;
    this.isDefault = false;
    if (!this.isReady) return;
    if (!this.checkHasAnim(name)) {
      this.pauseAni();
      this._curActionName = '';
      return;
    }
    this.paused = false;
    App.timer.clear(this, this.jumpTo);
    this.setAnimation(0, name, loop);
    if (start > 0 && start < this.getAnimTime(name)) App.timer.frameOnce(1, this, this.jumpTo, [start / 1000]);
  }

  /** Plays the first animation of the skeleton, also of one that is still loading. */
  playDefault(loop = false): void {
    this.playAni(this.getAniNames()[0] ?? '', loop);
    this._isLoop = loop;
    this.isDefault = true;
  }

  /** Shows a single frame of an animation. There are 60 frames per second in native apps, 30 elsewhere. */
  playToFrame(name: string, frame: number): void {
    if (!this.checkHasAnim(name)) return;
    App.timer.clear(this, this.jumpTo);
    this.setAnimation(0, name, false);
    this.animationTime = Math.min(frame / (Host.onNative ? 60 : 30), this.getAnimTime(name) / 1000);
    this.updatePose();
    this.pauseAni();
  }

  pauseAni(): void {
    this.paused = true;
    this.isInterrupted = false;
  }

  stopAni(): void {
    this.pauseAni();
  }

  resumeAni(): void {
    this.paused = false;
  }

  /** The name of the animation that is running. */
  currentName(): string {
    return this.animationName;
  }

  checkHasAnim(name: string): boolean {
    return this.isReady && this.skeletonData?.findAnimation(name) !== undefined;
  }

  /** Length in milliseconds; 0 if the skeleton lacks the animation. By default that of the requested one. */
  getAnimTime(name: string = this._curActionName): number {
    return this.isReady ? (this.skeletonData?.findAnimation(name)?.duration ?? 0) * 1000 : 0;
  }

  getAniNames(): readonly string[] {
    if (!this.isReady) return [];
    this._animNames ??= this.skeletonData?.animationNames ?? [];
    return this._animNames;
  }

  /** Writes the place of a bone in the skeleton's space to `out`. False if there is no such bone. */
  getBoneWorld(bone: string, out: Point): boolean {
    return this.isReady && this.bonePosition(bone, out);
  }

  /** Removes the skeleton and all handlers, so that the component can be used again. */
  clear(): void {
    this._spineUrl = this.missedUrl = this._curActionName = '';
    this.isDefault = false;
    if (this.isReady) {
      this.pauseAni();
      this.offAll();
      this.releaseData();
    }
    this.enabled = false;
  }

  disposeObj(): void {
    this.clear();
  }

  protected override onSocketsMoved(): void {
    this.onSyncAttachedNodeFunc?.();
  }

  private show(data: SkeletonData, start: number): void {
    if (!data.isValid) {
      App.log.warn('spine组件或资源已失效，无法设置');
      return;
    }
    this.releaseData();
    this.enabled = true;
    this.skeletonData = data;
    this.shownUrl = this._spineUrl;
    this.initListeners();
    if (this.parent) this.node.layer = this.parent.layer;
    this.timeScale = this._playbackRate;
    if (this.isDefault) this.playDefault(this._isLoop);
    else if (this._curActionName) this.playAni(this._curActionName, this._isLoop, start);
    this.event(SpineEvent.LOADED, this);
  }

  private releaseData(): void {
    const data = this.skeletonData;
    const isStatic = this._curIsStaticRes;
    this._curIsStaticRes = false;
    this._animNames = null;
    App.timer.clear(this, this.jumpTo);
    this.enabled = false;
    this.skeletonData = null;
    if (data && !isStatic) App.loader.releaseAsset(data);
  }

  private jumpTo(seconds: number): void {
    this.animationTime = seconds;
  }
}
