import { component } from '#engine/scene/ClassRegistry';
import { PetModule } from '#features/pet/model/PetModule';
import { groundShadow, showFigure } from '#features/pet/view/pieces';
import { App } from '#framework/App';
import { stagePicture } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { box, image, label, spine } from '#ui/layout/pieces';
import type { InstallationVoData } from '../InstallationVoData';
import type { StaffPlace } from '../Staff';

const SIZE = { w: 136, h: 200 };

const InsBuildSystemSettledPlayerStateItemH = bind(
  CBaseView,
  {
    clickBox: box({ x: 0, y: 0, ...SIZE }),
    qualityImg: image('', { x: 0, y: -4, w: 116, h: 148, stretch: true }),
    shadowImg: groundShadow({ x: 0, y: -64, w: 104, h: 24 }),
    roleSpine: spine('', { x: 0, y: -64, scale: 0.6 }),
    signImg: image('', { x: 0, y: -8, w: 64, h: 64 }),
    nameTF: label('', { x: 0, y: -88, w: 136, size: TypeSize.small }),
  },
  SIZE,
);

/** A place for a companion in a building: who stands there, or that it is free or locked. */
@component('InsBuildSystemSettledPlayerStateItem')
export class InsBuildSystemSettledPlayerStateItem extends InsBuildSystemSettledPlayerStateItemH {
  setData(building: InstallationVoData, { index, unlockLevel }: StaffPlace, onTap: () => void): void {
    const isOpen = unlockLevel <= building.level;
    const companion = PetModule.ins.getPet(building.entryPetIds[index]);
    this.qualityImg.skin = companion ? stagePicture(companion.baseLO?.quality ?? 0) : '';
    this.signImg.visible = !companion;
    this.signImg.skin = isOpen ? 'icon_plus' : 'lock';
    this.nameTF.text = companion?.name ?? (isOpen ? '可入驻' : `${unlockLevel}级解锁`);
    showFigure(this.roleSpine, companion?.modelURL ?? '');
    this.setTap(isOpen ? onTap : () => App.tips.toast(`${building.name}${unlockLevel}级解锁`), this.clickBox);
  }
}
