import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';

/** A reward of the pack, with its place there. */
export interface PackedReward {
  index: number;
  reward: RewardRecord;
  isChosen: boolean;
  onTap(): void;
}

const PetDungeonResultRewItemH = bind(
  CBaseView,
  {
    rewItem: view(() => RewardCell, { x: 0, y: 0, scale: 0.8 }),
    selectImg: image('check', { x: 32, y: 32, w: 44, h: 44 }),
  },
  { w: 100, h: 104 },
);

/** A tap chooses it, a long press tells what it is. */
@component('PetDungeonResultRewItem')
export class PetDungeonResultRewItem extends PetDungeonResultRewItemH {
  declare dataSource: PackedReward;

  override onInit(): void {
    this.rewItem.allowClick(false);
    const press = this.addComponent(LongPressBtn);
    press.timeToTrigger = 1;
    press.onClick = () => this.dataSource.onTap();
    press.onLongPressDown = () => this.rewItem.rewardParser?.clickHandler(this.node, false);
  }

  setData({ reward, isChosen }: PackedReward): void {
    this.rewItem.setData(reward);
    this.rewItem.changeSelected(isChosen);
    this.selectImg.visible = isChosen;
  }
}
