import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const ImmortalDetailAttrItemH = bind(
  CBaseView,
  {
    attrDiImg: image(LookPicture.band, { x: 0, y: 0, w: 176, h: 48, stretch: true }),
    attrImg: image('', { x: -56, y: 0, w: 40, h: 40 }),
    attrTF: label('', { x: -28, y: 0, w: 108, align: 'left' }),
  },
  { w: 176, h: 48 },
);

/** A base attribute by its picture; grey while it is only a preview. */
@component('ImmortalDetailAttrItem')
export class ImmortalDetailAttrItem extends ImmortalDetailAttrItemH {
  setData(attr: AttrValue, isLit: boolean): void {
    this.attrImg.skin = AttributeMgr.getProImg(attr.type) ?? '';
    this.attrTF.text = `+${AttributeMgr.getAlterTrans(attr)[1]}`;
    this.gray = !isLit;
  }
}
