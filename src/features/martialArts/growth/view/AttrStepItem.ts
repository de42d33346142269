import { component } from '#engine/scene/ClassRegistry';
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
  setData({ name, now, next = now }: AttrChange): void {
    this.attrNameTF.text = name;
    this.attrValueTF.text = now;
    this.arrowImg.visible = this.nextTF.visible = next !== now;
    this.nextTF.text = next;
  }
}
