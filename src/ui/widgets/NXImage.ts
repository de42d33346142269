import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Sprite } from '#engine/render/Sprite';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { LateViewer } from '#framework/loader/LateAssets';

/**
 * A sprite that shows a picture by its name. It holds one reference to what it shows and gives it back
 * when the picture changes or the image is destroyed. Asked for several in a row it ends with the last.
 */
@component('NXImage')
export class NXImage extends Sprite implements LateViewer {
  /** The picture last asked for. */
  __nx_skin = '';
  /** That picture could not be had: who asks for it again gets a new try. */
  private isMissing = false;
  /** Whether the frame came with the layout: the loader knows nothing of it. */
  private isStatic = false;
  private isReady = false;

  override onLoad(): void {
    this.prepare();
  }

  override onNXDestroy(): void {
    this.enabled = false;
    this.skin = '';
  }

  /** The name of the picture shown, which lags behind the one asked for while it loads. */
  get skin(): string {
    return this.spriteFrame?.name ?? '';
  }
  set skin(path: string) {
    void this.setSprite(path);
  }

  /** The picture last asked for is on its way. */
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

  /** Resolves when the picture is shown, or can't be. A picture that fails leaves the present one. */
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
    // Another picture may have been asked for meanwhile.
    const wanted = this.__nx_skin ? App.loader.get(this.__nx_skin, SpriteFrame) : null;
    if (!wanted || wanted.name === this.spriteFrame?.name) return;
    this.spriteFrameRelease();
    this.spriteFrame = wanted.imlp();
    this.enabled = true;
  }

  /** Shows nothing, and gives a loaded picture back. */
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
