import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { component } from '#engine/scene/ClassRegistry';
import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import type { SpineComponent } from '#ui/spine/SpineComponent';
import { ComicPageH } from './ComicPage.h';

export interface ComicFigure {
  skeleton: string;
  action: string;
  /** Distance of the figure from the middle of the picture. */
  x: number;
  /** The figure looks to the left. */
  isTurned?: boolean;
}

export interface ComicClip {
  picture: string;
  caption: string;
  figure: ComicFigure;
  /** A second figure, behind the first. */
  other?: ComicFigure;
  /** The skeleton of what is in the air, such as snow or birds. */
  air?: string;
}

const CLIP_MS = 3200;
const ZOOM = 0.15;
/** The picture has faded in after this share of the clip. */
const FADE_SHARE = 0.12;

/** One page of the comic: a picture that slowly comes nearer, and its words. */
@component('ComicPage')
export class ComicPage extends ComicPageH {
  /** How much of the clip has played, 0 to 1. */
  private share = 0;
  private clip: ComicClip | null = null;
  private onFinished: (() => void) | null = null;

  /** Loads what the clip shows. */
  static async preload({ picture, figure, other, air }: ComicClip): Promise<void> {
    const skeletons = [figure.skeleton, other?.skeleton, air].filter((name) => name !== undefined);
    await Promise.all([App.loader.preload(picture, SpriteFrame), App.loader.preload(skeletons, SkeletonData)]);
  }

  /** Plays a clip. The page before stays until the new picture and figures are loaded. */
  play(clip: ComicClip, onFinished: () => void): void {
    App.Tween.clearAll(this);
    this.clip = clip;
    this.onFinished = onFinished;
    void ComicPage.preload(clip).then(() => clip === this.clip && this.turnTo(clip));
  }

  private turnTo({ picture, caption, figure, other, air }: ComicClip): void {
    this.pictureImg.skin = picture;
    showFigure(this.figureSpine, figure);
    showFigure(this.otherSpine, other);
    showFigure(this.airSpine, air ? { skeleton: air, action: 'animation', x: 0 } : undefined);
    this.captionTF.text = caption;
    // If the player has skipped the clip while it was loaded, it is shown at its end.
    this.position = this.onFinished ? 0 : 1;
    if (this.onFinished) App.Tween.to(this as ComicPage, { position: 1 }, CLIP_MS, 'quadOut', () => this.finish());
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
    this.clip = null;
    App.Tween.clearAll(this);
    for (const spine of [this.figureSpine, this.otherSpine, this.airSpine]) spine.clear();
  }

  get position(): number {
    return this.share;
  }
  set position(value: number) {
    this.share = value;
    const zoom = 1 + ZOOM * value;
    this.pictureImg.scaleXY(zoom, zoom);
    this.panelBox.alpha = Math.min(1, value / FADE_SHARE);
    this.captionTF.alpha = Math.min(1, value * 2);
  }
}

function showFigure(spine: SpineComponent, figure: ComicFigure | undefined): void {
  spine.visible = !!figure;
  if (!figure) return;
  spine.x = figure.x;
  spine.scaleX = figure.isTurned ? -spine.scaleY : spine.scaleY;
  void spine.initByUrl(figure.skeleton);
  spine.playAni(figure.action, true);
}
