import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const MartialArtsEquipDecomposeAttrItemH = bind(
  CBaseView,
  {
    curValueTF: label('', { x: -120, y: 0, w: 136, align: 'left' }),
    jianImg: image('arrow', { x: 30, y: 0, w: 16, h: 20, alpha: 0.55 }),
    nextValueTF: label('', { x: 48, y: 0, w: 72, color: Look.jade, align: 'left' }),
  },
  { w: 256, h: 36 },
);

/** A bonus of the furnace, now and at its next level. */
@component('MartialArtsEquipDecomposeAttrItem')
export class MartialArtsEquipDecomposeAttrItem extends MartialArtsEquipDecomposeAttrItemH {
  setData(attr: AttrValue): void {
    const [name, now, next = ''] = AttributeMgr.getAlterTrans(attr);
    this.curValueTF.text = `${name}：${now}`;
    this.nextValueTF.text = next;
    this.jianImg.visible = this.nextValueTF.visible = (attr.addValue ?? 0) > 0;
  }
}
