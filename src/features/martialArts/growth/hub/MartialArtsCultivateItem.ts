import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, redDot, view } from '#ui/layout/pieces';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { CELL_SIZE, wornMark } from '../../view/cell/cardFace';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';

const MartialArtsCultivateItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsBaseCell, { x: 0, y: 0 }),
    wearImg: wornMark(),
    coverImg: image(LookPicture.plate, { x: 0, y: 0, ...CELL_SIZE, stretch: true, alpha: 0.45 }),
    markGroundImg: image(LookPicture.field, { x: 0, y: 16, w: 72, h: 72, stretch: true }),
    markImg: image('', { x: 0, y: 16, w: 56, h: 56 }),
    redImg: redDot({ x: 64, y: 94 }),
  },
  CELL_SIZE,
);

export interface CardMarks {
  isSelected: boolean;
  isLocked?: boolean;
  isRed?: boolean;
}

/** A card in the list of a tab of the hub. */
@component('MartialArtsCultivateItem')
export class MartialArtsCultivateItem extends MartialArtsCultivateItemH {
  show(card: MartialArtsVoData, { isSelected, isLocked = false, isRed = false }: CardMarks): void {
    this.baseItem.setOverData(card);
    this.wearImg.visible = card.isWear();
    this.coverImg.visible = this.markGroundImg.visible = this.markImg.visible = isSelected || isLocked;
    this.markImg.skin = isLocked ? 'img_common_js01' : 'img_common_dg05';
    this.redImg.visible = isRed;
  }
}
