import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { openAttrTips } from '#model/attribute/openAttrTips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, label } from '#ui/layout/pieces';
import { EquipmentRefineMgr } from '../EquipmentRefineMgr';
import type { EquipmentVoData } from '../EquipmentVoData';
import { EquipmentPreViewEntriesWin } from './EquipmentPreViewEntriesWin';

const WIDTH = 272;
const HEIGHT = { value: 36, preview: 64 };

const EquipmentDetailAttrItemH = bind(
  CBaseView,
  {
    attrBox: box(
      { x: 0, y: 0, w: WIDTH, h: HEIGHT.value },
      {
        nameTF: label('', { x: -WIDTH / 2, y: 0, align: 'left' }),
        valueTF: label('', { x: WIDTH / 2, y: 0, align: 'right', color: Look.jade }),
      },
    ),
    handBookBox: box(
      { x: 0, y: 0, w: WIDTH, h: HEIGHT.preview },
      {
        unknownTF: label('随机词条', { x: -WIDTH / 2, y: 0, align: 'left', color: Look.fadedInk }),
        detailBtn: button('预览', { x: 80, y: 0, w: 112, h: 56, size: TypeSize.normal }),
      },
    ),
  },
  { w: WIDTH, h: HEIGHT.value },
);

/** A row of a soul's detail: an attribute, the item level, or in the handbook a random entry yet to be rolled. */
@component('EquipmentDetailAttrItem')
export class EquipmentDetailAttrItem extends EquipmentDetailAttrItemH {
  private attrType = '';
  private openPreview: (() => void) | undefined;

  override onShow(): void {
    this.addClick(this.attrBox, () => openAttrTips(this, this.attrType), true);
    this.addClick(this.detailBtn, () => this.openPreview?.(), true);
  }

  /** With a gain it shows the value after that, too. */
  show(attr: AttrValue, gain = 0): void {
    const [name = '', value] = AttributeMgr.getAlterTrans(attr);
    const [, next] = AttributeMgr.getAlterTrans({ ...attr, value: attr.value + gain });
    this.showLine(name, gain > 0 ? `+${value} → +${next}` : `+${value}`);
    this.attrType = attr.type;
  }

  /** The item level. */
  setData(soul: EquipmentVoData, isMax: boolean): void {
    this.showLine('物品等级', `${isMax ? (EquipmentRefineMgr.ins.levelMaxLo?.id ?? 0) : soul.lv}`);
  }

  showGroup(displaySoul: EquipmentVoData, index: number): void {
    this.openPreview = () => EquipmentPreViewEntriesWin.openUI(displaySoul, index);
    this.showPreview(true);
  }

  private showLine(name: string, value: string): void {
    this.nameTF.text = name;
    this.valueTF.text = value;
    this.showPreview(false);
  }

  private showPreview(isPreview: boolean): void {
    this.handBookBox.visible = isPreview;
    this.attrBox.visible = !isPreview;
    this.h = isPreview ? HEIGHT.preview : HEIGHT.value;
  }
}
