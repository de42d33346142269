import { component } from '#engine/scene/ClassRegistry';
import { AttrImgKind, AttributeMgr } from '#model/attribute/AttributeMgr';
import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, redDot, view } from '#ui/layout/pieces';
import { PetDungeonModule } from '../../PetDungeonModule';

const PetDungeonTalentItemH = bind(
  CBaseView,
  {
    kImg: image(LookPicture.card, { x: 0, y: 0, w: 188, h: 256, stretch: true }),
    attrImg: image('', { w: 72, h: 72 }),
    attrNameTF: label('', { w: 160, color: Look.fadedInk }),
    valueTF: label('', { w: 160, size: TypeSize.large, color: Look.jade }),
    levelTF: label('', { size: TypeSize.small, color: Look.fadedInk }),
    costItem: view(() => CostItemComp),
    redImg: redDot({ wtop: 4, wright: 4 }),
    limitImg: image('seal_满级', { x: 56, y: 88, w: 56, h: 56 }),
  },
  { w: 188, h: 256, gap: 4 },
);

/** An attribute as it is raised now. A tap raises it once more. */
@component('PetDungeonTalentItem')
export class PetDungeonTalentItem extends PetDungeonTalentItemH {
  declare dataSource: string;

  setData(type: string, onTap: () => void): void {
    const { cultivation } = PetDungeonModule.ins;
    const row = cultivation.attrLvLo(type);
    const [name = '', value = ''] = AttributeMgr.getAlterTrans({ type, value: row?.value ?? 0 }, true, undefined, 1);
    const isMax = cultivation.isMaxLevel(type);
    this.attrImg.skin = AttributeMgr.getProImg(type, AttrImgKind.PET_DUNGEON_UNIT) ?? '';
    this.attrNameTF.text = name;
    this.valueTF.text = `+${value}`;
    this.levelTF.text = isMax ? '满级' : `等级${cultivation.attrLv(type)}`;
    this.limitImg.visible = isMax;
    this.costItem.visible = !isMax;
    this.redImg.visible = !isMax && !!row?.costItem?.isEnough();
    if (!isMax && row?.costItem) this.costItem.setCost(row.costItem);
    this.setTap(onTap);
  }
}
