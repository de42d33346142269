import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { FurniturePiece } from '../../buildings/Furnishing';
import type { InstallationVoData } from '../../buildings/InstallationVoData';

const SIZE = { w: 112, h: 112 };

const InsBuildSystemCostItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, ...SIZE }),
    skinImg: image('', { x: 0, y: 0, w: 88, h: 88 }),
    levelTF: label('', { x: 48, y: -36, align: 'right', ...ON_PICTURE }),
    lockImg: image('lock', { x: 0, y: 12, w: 40, h: 46 }),
    unlockTF: label('', { x: 0, y: -34, size: TypeSize.small, ...ON_PICTURE }),
    riseImg: image('arrow_better', { x: 40, y: 40, w: 32, h: 32 }),
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 124, h: 124, stretch: true }),
  },
  SIZE,
);

/** A piece of a building's furniture. */
@component('InsBuildSystemCostItem')
export class InsBuildSystemCostItem extends InsBuildSystemCostItemH {
  setData(
    { furnishing, level }: InstallationVoData,
    piece: FurniturePiece,
    isChosen: boolean,
    onTap: () => void,
  ): void {
    const isLocked = piece.installLevel > level;
    this.bgImg.skin = QualityUtil.getQualityUrl(piece.quality);
    this.skinImg.skin = piece.icon;
    this.bgImg.gray = this.skinImg.gray = isLocked;
    this.levelTF.text = isLocked ? '' : `${furnishing.furnitureLv(piece)}级`;
    this.lockImg.visible = isLocked;
    this.unlockTF.text = isLocked ? `${piece.installLevel}级` : '';
    this.riseImg.visible = furnishing.checkFurnitureIsUpgrad(piece);
    this.selectImg.visible = isChosen;
    this.setTap(onTap);
  }
}
