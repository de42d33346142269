// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { BagModule } from '#model/bag/BagModule';
import { RewardCell } from '#model/cell/RewardCell';
import { RewardType } from '#model/reward/RewardType';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { EggRow } from '../../model/rows';

const SuperPetEggItemH = bind(
  CBaseView,
  {
    rew: view(() => RewardCell, { x: 0, y: 16 }),
    selectBox: image(LookPicture.selected, { x: 0, y: 16, w: 124, h: 124, stretch: true }),
    danNameTF: label('', { x: 0, y: -60, w: 128, size: TypeSize.small }),
  },
  { w: 132, h: 160 },
);

/** An egg as the bag shows it. */
@component('SuperPetEggItem')
export class SuperPetEggItem extends SuperPetEggItemH {
  setData(index: number, { id }: EggRow, isSelected: boolean, onSelect: (index: number) => void): void {
    this.setTap(() => onSelect(index));
    this.selectBox.visible = isSelected;
    const item = ItemConfigLO.get(id);
    if (!item) return;
    this.rew.setData({ type: RewardType.ITEM.name, code: id, amount: BagModule.ins.getItemNumByBaseID(id) });
    this.rew.allowClick(false);
    this.danNameTF.text = item.name;
  }
}
