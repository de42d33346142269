import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { qulaityKIcon, showBuffName } from '../buffLook';
import type { BuffCell } from '../EndlessBuffs';
import { EndlessModule } from '../EndlessModule';
import { tierName } from '../tiers';
import { DemonTowerAdditionDescView } from './DemonTowerAdditionDescView';

const CELL_SIZE = 96;

const DemonTowerBuffCellItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 0, w: CELL_SIZE, h: CELL_SIZE, stretch: true }),
    stateImg: image('ui_plus', { x: 0, y: 0, w: 40, h: 40, alpha: 0.5 }),
    layerTF: label('', { x: 0, y: 8, w: 88 }),
    unlockTF: label('解锁', { x: 0, y: -20, color: Look.deepPaper, size: TypeSize.small }),
    levelTF: label('', { x: 0, y: -24, size: TypeSize.small, ...ON_PICTURE }),
    lightImg: image(LookPicture.selected, { x: 0, y: 0, w: 108, h: 108, stretch: true }),
  },
  { w: CELL_SIZE, h: CELL_SIZE },
);

/** One cell for a buff. A tap on a held buff tells what it does, unless the cell is there to be chosen. */
@component('DemonTowerBuffCellItem')
export class DemonTowerBuffCellItem extends DemonTowerBuffCellItemH {
  setData(cell: BuffCell, isSelected = false, onTap?: () => void): void {
    const { buffs } = EndlessModule.ins;
    const isUnlocked = buffs.isUnlocked(cell);
    const buff = buffs.cellBuffLvVo(cell.id);
    this.stateImg.visible = isUnlocked && !buff;
    this.layerTF.visible = !!buff || !isUnlocked;
    this.unlockTF.visible = !buff && !isUnlocked;
    this.levelTF.text = buff ? `${buff.buffLv}级` : '';
    showBuffName(this.layerTF, buff, buff ? undefined : tierName(cell.unLockLevel));
    this.iconImg.skin = buff ? qulaityKIcon(buff) : isUnlocked ? LookPicture.field : 'pz_0';
    this.lightImg.visible = isSelected;
    this.setTap(onTap ?? (() => void (buff && TipsMgr.show(this, DemonTowerAdditionDescView, buff))));
  }
}
