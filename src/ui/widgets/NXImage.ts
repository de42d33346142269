import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Sprite } from '#engine/render/Sprite';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { LateViewer } from '#framework/loader/LateAssets';

/**
 * A sprite that shows a picture by its name. It holds one reference to it, and gives that back when the picture changes
 * or the node is destroyed. Of several requests in a row the last counts.
 */
@component('NXImage')
export class NXImage extends Sprite implements LateViewer {
  /** The name of the picture requested last. */
  __nx_skin = '';
  /** True if that picture could not be loaded. Another request for it then tries again. */
  private isMissing = false;
  /** True if the picture came with the layout, and not from the loader. */
  private isStatic = false;
  private isReady = false;

  override onLoad(): void {
    this.prepare();
  }

  override onNXDestroy(): void {
    this.enabled = false;
    this.skin = '';
  }

  /** The name of the visible picture. While another one is loading, this is still the old one. */
  get skin(): string {
    return this.spriteFrame?.name ?? '';
  }
  set skin(path: string) {
    void this.setSprite(path);
  }

  /** Whether the picture requested last is still loading. */
  get isLoading(): boolean {
    return this.__nx_skin !== '' && this.__nx_skin !== this.skin && !this.isMissing;
  }

  setSkin(path: string): void {
    this.skin = path;
  }

  misses(path: string): boolean {
    return this.isMissing && path === this.__nx_skin;
  }

  showLate(path: string): void {
    this.skin = path;
  }

  /** Resolves when the picture is visible or has failed. If it fails, the present one stays. */
  async setSprite(path: string): Promise<void> {
    this.prepare();
    if (!path) {
      this.__nx_skin = '';
      this.spriteFrameRelease();
      return;
    }
    if (path === (this.__nx_skin || this.spriteFrame?.name) && !this.isMissing) return;
    this.__nx_skin = path;
    this.isMissing = false;
    if (!App.loader.get(path, SpriteFrame)) {
      const loaded = await App.loader.loadOne(path, SpriteFrame, this);
      if (!loaded && App.config?.isDebug) App.log.warn('加载图片失败', path);
      if (!loaded && path === this.__nx_skin) this.isMissing = true;
    }
    // Meanwhile another picture may have been requested.
    const wanted = this.__nx_skin ? App.loader.get(this.__nx_skin, SpriteFrame) : null;
    if (!wanted || wanted.name === this.spriteFrame?.name) return;
    this.spriteFrameRelease();
    this.spriteFrame = wanted.imlp();
    this.enabled = true;
  }

  /** Removes the picture, and gives it back if it came from the loader. */
  spriteFrameRelease(): void {
    if (!this.isReady) App.log.error('没初始化完毕就spriteFrameRelease！！！！！！！');
    const frame = this.spriteFrame;
    if (frame) {
      this.spriteFrame = null;
      this.enabled = false;
      if (!this.isStatic) App.loader.releaseAsset(frame);
    }
    this.isStatic = false;
  }

  private prepare(): void {
    if (this.isReady) return;
    this.isReady = true;
    this.isStatic = this.spriteFrame !== null;
  }
}
