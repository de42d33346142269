import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, spine } from '#ui/layout/pieces';

const LIT = 'img_ljt_xing01';
const EMPTY = 'img_ljt_xing02';
/** How long an effect takes that hasn't loaded. */
const EFFECT_MS = 300;

const GroupFightingStarItemH = bind(
  CBaseView,
  { skinImg: image('', { x: 0, y: 0, w: 44, h: 44 }), uiSpine: spine('', { x: 0, y: 0, scale: 0.4, visible: false }) },
  { w: 44, h: 44 },
);

/** One star of a stage, which can go out and light up. */
@component('GroupFightingStarItem')
export class GroupFightingStarItem extends GroupFightingStarItemH {
  setData(isLit: boolean): void {
    this.timer.clearAll(this);
    this.uiSpine.visible = false;
    this.skinImg.skin = isLit ? LIT : EMPTY;
  }

  goOut(): void {
    this.play('exit', false);
  }

  light(delay: number): void {
    this.timer.once(delay, this, () => this.play('enter', true));
  }

  private play(animation: string, isLit: boolean): void {
    this.uiSpine.visible = true;
    void this.uiSpine.initByUrl('fx_xing');
    this.uiSpine.playAni(animation);
    this.skinImg.skin = isLit ? LIT : EMPTY;
    this.timer.once(this.uiSpine.getAnimTime(animation) || EFFECT_MS, this, () => {
      this.uiSpine.visible = false;
    });
  }
}
