import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ComicPageH } from './ComicPage.h';

export interface ComicClip {
  picture: string;
  caption: string;
}

const CLIP_MS = 3200;
const ZOOM = 1.12;

/** One page of the comic: a picture that slowly comes nearer while its words appear. */
@component('ComicPage')
export class ComicPage extends ComicPageH {
  /** How far the clip has come, 0 to 1. */
  private share = 0;
  private onFinished: (() => void) | null = null;

  play({ picture, caption }: ComicClip, onFinished: () => void): void {
    this.onFinished = onFinished;
    this.pictureImg.skin = picture;
    this.captionTF.text = caption;
    this.position = 0;
    App.Tween.to(this as ComicPage, { position: 1 }, CLIP_MS, 'quadOut', () => this.finish());
  }

  /** Jumps to the end of the clip. */
  finish(): void {
    App.Tween.clearAll(this);
    this.position = 1;
    const { onFinished } = this;
    this.onFinished = null;
    onFinished?.();
  }

  override onHide(): void {
    App.Tween.clearAll(this);
  }

  get position(): number {
    return this.share;
  }
  set position(value: number) {
    this.share = value;
    const scale = 1 + (ZOOM - 1) * value;
    this.pictureImg.scaleXY(scale, scale);
    this.captionTF.alpha = Math.min(1, value * 2);
  }
}
