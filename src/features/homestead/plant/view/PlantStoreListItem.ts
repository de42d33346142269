import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { RewardCell } from '#model/cell/RewardCell';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label, view } from '#ui/layout/pieces';

const PlantStoreListItemH = bind(
  CBaseView,
  { rewItem: view(() => RewardCell, { x: 0, y: 20 }), nameTF: label('', { x: 0, y: -54, w: 112 }) },
  { frame: 'card', w: 136, h: 168 },
);

export interface Stored {
  thing: BaseRewardParser | undefined;
  /** Infinite for seeds that cost nothing. */
  amount: number;
}

/** Something in the granary. */
@component('PlantStoreListItem')
export class PlantStoreListItem extends PlantStoreListItemH {
  setData({ thing, amount }: Stored): void {
    this.rewItem.setData(thing);
    this.rewItem.amountTF.text = Number.isFinite(amount) ? StringUtil.num2Wan(amount) : '∞';
    this.rewItem.amountTF.visible = true;
    this.nameTF.text = thing?.getName() ?? '';
  }
}
