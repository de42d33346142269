import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const MartialArtsEquipReplaceAttrItemH = bind(
  CBaseView,
  {
    attrImg: image('', { w: 24, h: 24 }),
    nameTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
    valueTF: label('', { size: TypeSize.small }),
  },
  { flow: 'row', gap: 0, h: 32 },
);

/** One of the attributes that stand side by side in a piece's row. */
@component('MartialArtsEquipReplaceAttrItem')
export class MartialArtsEquipReplaceAttrItem extends MartialArtsEquipReplaceAttrItemH {
  show(attr: AttrValue): void {
    const [name, value = ''] = AttributeMgr.getAlterTrans(attr);
    this.attrImg.skin = AttributeMgr.getProImg(attr.type) ?? '';
    this.nameTF.text = `${name}：`;
    this.valueTF.text = value;
    fitView(this.node);
  }
}
