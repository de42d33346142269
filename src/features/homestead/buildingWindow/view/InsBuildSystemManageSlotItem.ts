import { component } from '#engine/scene/ClassRegistry';
import { PetModule } from '#features/pet/model/PetModule';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import type { StaffPlace } from '../../buildings/Staff';

const SIZE = { w: 80, h: 80 };

const InsBuildSystemManageSlotItemH = bind(
  CBaseView,
  {
    diImg: image('', { x: 0, y: 0, ...SIZE }),
    iconImg: image('', { x: 0, y: 0, w: 66, h: 66 }),
    signImg: image('', { x: 0, y: 4, w: 40, h: 40 }),
    unlockTF: label('', { x: 0, y: -12, w: 80, wrap: true, size: TypeSize.small, ...ON_PICTURE }),
  },
  SIZE,
);

/** A place for a companion: his head, a plus, or the level that opens it. */
@component('InsBuildSystemManageSlotItem')
export class InsBuildSystemManageSlotItem extends InsBuildSystemManageSlotItemH {
  setData({ level, entryPetIds }: InstallationVoData, { index, unlockLevel }: StaffPlace, onTap: () => void): void {
    const isOpen = unlockLevel <= level;
    const kind = isOpen ? PetModule.ins.getPet(entryPetIds[index])?.baseLO : undefined;
    this.diImg.skin = QualityUtil.getQualityUrl(kind?.quality ?? 0);
    this.iconImg.skin = kind?.headImg ?? '';
    this.signImg.visible = !kind;
    this.signImg.skin = isOpen ? 'icon_plus' : 'lock';
    // A lock is smaller, and stands above the two lines that say what opens it.
    const scale = isOpen ? 1 : 0.7;
    this.signImg.scaleXY(scale, scale).y = isOpen ? 4 : 26;
    this.unlockTF.text = isOpen ? '' : `${unlockLevel}级\n解锁`;
    this.setTap(isOpen ? onTap : undefined);
  }
}
