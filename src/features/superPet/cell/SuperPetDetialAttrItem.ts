import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const SuperPetDetialAttrItemH = bind(
  CBaseView,
  {
    attrNameTF: label('', { x: -112, y: 0, align: 'left', color: Look.fadedInk }),
    attrValueTF: label('', { x: 112, y: 0, align: 'right', color: Look.jade }),
    lineImg: image('divider', { x: 0, y: -20, w: 240, h: 8, stretch: true, alpha: 0.4 }),
  },
  { w: 256, h: 40 },
);

/** An attribute's name and value; two stand side by side. */
@component('SuperPetDetialAttrItem')
export class SuperPetDetialAttrItem extends SuperPetDetialAttrItemH {
  setData([name, value]: readonly [string, string]): void {
    this.attrNameTF.text = name;
    this.attrValueTF.text = value;
  }
}
