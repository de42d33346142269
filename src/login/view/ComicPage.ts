import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ComicPageH } from './ComicPage.h';

export interface ComicClip {
  picture: string;
  caption: string;
  /** Who is in the picture, and what they do. */
  figure: string;
  action: string;
}

const CLIP_MS = 3200;
const ZOOM = 0.15;

/** One page of the comic: a picture that slowly comes nearer, and its words. */
@component('ComicPage')
export class ComicPage extends ComicPageH {
  /** How far the clip has come, 0 to 1. */
  private share = 0;
  private onFinished: (() => void) | null = null;

  play({ picture, caption, figure, action }: ComicClip, onFinished: () => void): void {
    App.Tween.clearAll(this);
    this.onFinished = onFinished;
    this.pictureImg.skin = picture;
    void this.figureSpine.initByUrl(figure);
    this.figureSpine.playAni(action, true);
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
    this.figureSpine.clear();
  }

  get position(): number {
    return this.share;
  }
  set position(value: number) {
    this.share = value;
    const zoom = 1 + ZOOM * value;
    this.pictureImg.scaleXY(zoom, zoom);
    this.captionTF.alpha = Math.min(1, value * 2);
  }
}
