import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { box, image, view } from '#ui/layout/pieces';
import type { MartialArtsEquipVoData } from '../model/MartialArtsEquipVoData';
import { MartialArtsEquipBaseItem } from '../view/MartialArtsEquipBaseItem';

const MartialArtsEquipDecomposeItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsEquipBaseItem, { x: 0, y: 0 }),
    coverImg: box(
      { x: 0, y: 0 },
      {
        selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 122, h: 122, stretch: true }),
        tickBgImg: image(LookPicture.field, { x: 36, y: 36, w: 44, h: 44, stretch: true }),
        tickImg: image('ui_tick', { x: 36, y: 36, w: 36, h: 36 }),
      },
    ),
  },
  { w: 128, h: 120 },
);

/** A free piece before the furnace. */
@component('MartialArtsEquipDecomposeItem')
export class MartialArtsEquipDecomposeItem extends MartialArtsEquipDecomposeItemH {
  setData(piece: MartialArtsEquipVoData, isSelected = false): void {
    this.baseItem.setData(piece);
    this.coverImg.visible = isSelected;
  }
}
