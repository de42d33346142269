import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, redDot, spine } from '#ui/layout/pieces';
import type { FavourLevel } from '../ImmortalVoData';

const ARRIVAL_MS = 500;

const ImmortalRewItemH = bind(
  CBaseView,
  {
    spine: spine('fx_hongyan_pinzhi_qiu', { x: 0, y: 0, scale: 0.6 }),
    ballImg: image('img_common_ypzk05', { x: 0, y: 0, w: 80, h: 80 }),
    skinImg: image('', { x: 0, y: 0, w: 56, h: 56 }),
    redImg: redDot({ x: 28, y: 28 }),
    uiSpine: spine('jiangli_liuguang', { x: 0, y: 0, scale: 0.5 }),
  },
  { w: 80, h: 80 },
);

/** The reward of a favour level, waiting in a ball of light. */
@component('ImmortalRewItem')
export class ImmortalRewItem extends ImmortalRewItemH {
  override onHide(): void {
    this.timer.clearAll(this);
  }

  show(level: FavourLevel | undefined, isArriving: boolean): void {
    this.timer.clearAll(this);
    this.skinImg.skin = level?.rewards?.item1st?.parser?.getShowImg(30, 30) ?? '';
    this.showPhase(isArriving);
    if (isArriving) this.timer.once(ARRIVAL_MS, this, this.showPhase, [false]);
  }

  private showPhase(isArriving: boolean): void {
    this.uiSpine.visible = isArriving;
    for (const part of [this.spine, this.ballImg, this.skinImg, this.redImg]) part.visible = !isArriving;
    if (isArriving) this.uiSpine.playAni('enter', true);
    else this.spine.playAni('cheng', true);
  }
}
