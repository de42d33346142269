import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, spine } from '#ui/layout/pieces';
import type { ImmortalVoData } from '../ImmortalVoData';

const WIDTH = 396;
const FILL_MS = 200;
const EMPTY_MS = 100;

const FavourBarH = bind(
  CBaseView,
  {
    trackImg: image(LookPicture.bar, { x: 0, y: 0, w: WIDTH, h: 32, stretch: true }),
    proImg: image(LookPicture.barFill, { x: -WIDTH / 2, y: 0, w: 0, h: 32, anchorX: 0, stretch: true }),
    proUISpine: spine('fx_jindutiao_2', { x: -130, y: 0, visible: false }),
    proTF: label('', { x: 0, y: 0, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: WIDTH, h: 32 },
);

/** An immortal's favour within its level. After a gift it fills and empties once for every level passed. */
@component('FavourBar')
export class FavourBar extends FavourBarH {
  private _isPlayProAni = false;

  /** Leaves the bar's width alone while the bar moves. */
  setData(immortal: ImmortalVoData): void {
    this.proTF.text = immortal.isLvLimit ? '已满级' : `${immortal.exp}/${immortal.curimmortalLvLo?.tolExp}`;
    if (!this._isPlayProAni) this.proImg.w = WIDTH * immortal.progress;
  }

  growFrom(level: number, immortal: ImmortalVoData): void {
    this.stop();
    this._isPlayProAni = true;
    this.proUISpine.visible = true;
    this.proUISpine.playAni('enter');
    this.step(level, immortal);
  }

  stop(): void {
    App.Tween.clearAll(this.proImg);
    this._isPlayProAni = false;
    this.proUISpine.visible = false;
  }

  private step(level: number, immortal: ImmortalVoData): void {
    if (level >= immortal.level) this.move(immortal.progress, FILL_MS, () => this.stop());
    else this.move(1, FILL_MS, () => this.move(0, EMPTY_MS, () => this.step(level + 1, immortal)));
  }

  private move(share: number, durationMs: number, onEnd: () => void): void {
    App.Tween.to(this.proImg, { w: WIDTH * share }, durationMs, null, onEnd);
  }
}
