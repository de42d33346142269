import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import type { AttrChange } from '#model/attribute/attrChanges';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const AttrStepItemH = bind(
  CBaseView,
  {
    attrNameTF: label('', { x: -136, y: 0, color: Look.fadedInk, align: 'left' }),
    attrValueTF: label('', { x: 24, y: 0, w: 92, align: 'right' }),
    arrowImg: image('arrow', { x: 38, y: 0, w: 12, h: 16, alpha: 0.55 }),
    nextTF: label('', { x: 52, y: 0, w: 92, color: Look.jade, align: 'left' }),
  },
  { w: 292, h: 36 },
);

/** An attribute, and what the next step makes of it. Two of them share a line. */
@component('AttrStepItem')
export class AttrStepItem extends AttrStepItemH {
  private gain: string | undefined;

  /** `gain`: what the last step has brought, in place of the next one. */
  setData({ name, now, next = now }: AttrChange, gain?: string): void {
    this.attrNameTF.text = name;
    this.attrValueTF.text = now;
    this.arrowImg.visible = !gain && next !== now;
    this.nextTF.visible = !!gain || next !== now;
    this.nextTF.text = gain ?? next;
    if (gain && gain !== this.gain) this.springUp();
    this.gain = gain;
  }

  private springUp(): void {
    App.Tween.clearAll(this.nextTF);
    this.nextTF.scaleXY(1.4, 1.4);
    App.Tween.to(this.nextTF, { scaleX: 1, scaleY: 1 }, 200, 'backOut');
  }
}
