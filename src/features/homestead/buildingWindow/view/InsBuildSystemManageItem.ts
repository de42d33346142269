import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, repeat } from '#ui/layout/pieces';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import { wordingOf } from '../requirements';
import { InsBuildSystemManageSlotItem } from './InsBuildSystemManageSlotItem';
import { InstallationSettledSelectWin } from './InstallationSettledSelectWin';

const InsBuildSystemManageItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: -216, y: 0, w: 168, h: 136 }),
    nameTF: label('', { x: -120, y: 48, w: 132, align: 'left' }),
    contentBox: box(
      { x: 0, y: 0 },
      {
        totalStarTF: label('', { x: 12, y: 48, w: 112, align: 'left', size: TypeSize.small, color: Look.fadedInk }),
        addTF: label('', { x: 300, y: 48, w: 164, align: 'right', size: TypeSize.small, color: Look.jade }),
        list: repeat(() => InsBuildSystemManageSlotItem, { flow: 'row', x: 88, y: -20, w: 416, h: 80, gap: 4 }),
      },
    ),
    unlockTF: label('', { x: -120, y: -16, w: 400, align: 'left', color: Look.cinnabar }),
  },
  { frame: 'card', w: 624, h: 152 },
);

/** A building with all who work there. */
@component('InsBuildSystemManageItem')
export class InsBuildSystemManageItem extends InsBuildSystemManageItemH {
  setData(slot: InstallationVoData): void {
    const { baseLo, staff } = slot;
    const bonus = staff.curStageLo()?.per;
    const isBuilt = slot.isBuildComplete();
    this.iconImg.skin = baseLo.icon;
    this.iconImg.node.setGray(!isBuilt);
    this.nameTF.text = slot.name;
    this.contentBox.visible = isBuilt;
    this.unlockTF.text = isBuilt ? '' : slot.isUnlock() ? '建设中' : wordingOf(baseLo.lockCondition);
    this.totalStarTF.text = `总星数：${staff.petTotalStar()}`;
    this.addTF.text = baseLo.isResource ? `产出加成+${bonus ? StringUtil.num2Per(bonus) : '0%'}` : '';
    this.list.show(staff.enterLevelInfo(), (item, place) =>
      item.setData(slot, place, () => InstallationSettledSelectWin.openUI(slot)),
    );
  }
}
