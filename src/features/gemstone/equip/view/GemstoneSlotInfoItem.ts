import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, repeat, title } from '#ui/layout/pieces';
import { GemstoneAttrItem } from '../../view/GemstoneAttrItem';
import { EquipGemstoneModel } from '../EquipGemstoneModel';

const GemstoneSlotInfoItemH = bind(
  CBaseView,
  {
    slotNameTF: title('', { x: 0, y: 36, size: 28, color: Look.ink }),
    noTF: label('未镶嵌宝石', { x: 0, y: -20, size: TypeSize.small, color: Look.fadedInk }),
    attrList: repeat(() => GemstoneAttrItem, { x: 0, y: -20, gap: 0 }),
  },
  { frame: 'card', w: 208, h: 136 },
);

/** What the gem in one slot gives. */
@component('GemstoneSlotInfoItem')
export class GemstoneSlotInfoItem extends GemstoneSlotInfoItemH {
  /** `place` counts from 1. */
  setData(place: number, slotId: number | undefined): void {
    const gem = slotId === undefined ? undefined : EquipGemstoneModel.ins.getGemstoneVoBySlotId(slotId);
    this.slotNameTF.text = `孔位${StringUtil.getChineseNum(place)}`;
    this.noTF.visible = !gem;
    this.attrList.show(gem?.baseAttrs ?? [], (item, attr) => item.setData(attr));
  }
}
