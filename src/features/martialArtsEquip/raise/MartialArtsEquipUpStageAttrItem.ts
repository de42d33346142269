import { component } from '#engine/scene/ClassRegistry';
import type { EquipExtraAttr } from '#features/martialArts/records';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, spine } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import { extraAttrOf } from '../model/equipRows';

const MartialArtsEquipUpStageAttrItemH = bind(
  CBaseView,
  {
    nameTF: label('', { x: -232, y: 0, color: Look.fadedInk, align: 'left' }),
    valueTF: label('', { x: 232, y: 0, align: 'right' }),
    emptyTF: label('升阶后领悟一条随机属性', { x: -232, y: 0, color: Look.jade, align: 'left' }),
    uiSpine: spine('', { x: 192, y: 0, scale: 0.5, visible: false }),
  },
  { w: 496, h: 40 },
);

/** An extra attribute of a piece, or the place that the next stage will fill. */
@component('MartialArtsEquipUpStageAttrItem')
export class MartialArtsEquipUpStageAttrItem extends MartialArtsEquipUpStageAttrItemH {
  override onHide(): void {
    this.uiSpine.visible = false;
  }

  setData(entry: EquipExtraAttr | undefined): void {
    const attr = entry && extraAttrOf(entry);
    const [name, value = ''] = AttributeMgr.getAlterTrans(attr);
    this.emptyTF.visible = !attr;
    this.nameTF.text = attr ? `${name}Lv.${entry.level}` : '';
    this.valueTF.text = attr ? value : '';
  }

  setPlayAni(): void {
    void playOnce(this.uiSpine, 'fx_shuxingjiacheng', 'enter1');
  }
}
