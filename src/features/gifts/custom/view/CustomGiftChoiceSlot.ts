import { component } from '#engine/scene/ClassRegistry';
import { RewardCell, type RewardLike } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, stack, view } from '#ui/layout/pieces';

export interface Slot {
  /** Without one it shows the sign for adding. */
  reward: RewardLike | undefined;
  /** A tap shows the details of the reward. */
  hasTips: boolean;
  /** The pick can be changed. */
  canSwap?: boolean;
  isSelected?: boolean;
  onTap?(): void;
}

const CustomGiftChoiceSlotH = bind(
  CBaseView,
  {
    addBox: stack(
      { w: 110, h: 110 },
      {
        groundImg: image('art_socket', { w: 110, h: 110, stretch: true }),
        addImg: image('plus', { w: 56, h: 56 }),
      },
    ),
    rewardBox: view(() => RewardCell),
    swapImg: image('badge_换', { x: 44, y: 44, w: 40, h: 40 }),
    selectImg: image(LookPicture.selected, { w: 124, h: 124, stretch: true }),
  },
  { flow: 'stack', w: 110, h: 110 },
);

/** A reward of a pack, or the place for one that is to be picked. */
@component('CustomGiftChoiceSlot')
export class CustomGiftChoiceSlot extends CustomGiftChoiceSlotH {
  private slot: Slot | undefined;

  override onShow(): void {
    this.rewardBox.allowClick(false);
    this.addClick(this, this.onTap);
  }

  setData(slot: Slot): void {
    this.slot = slot;
    this.rewardBox.setData(slot.reward);
    this.rewardBox.visible = !!slot.reward;
    this.addBox.visible = !slot.reward;
    this.swapImg.visible = !!slot.reward && !!slot.canSwap;
    this.selectImg.visible = !!slot.isSelected;
  }

  private onTap(): void {
    const { slot } = this;
    if (slot?.hasTips) this.rewardBox.clickHandler();
    slot?.onTap?.();
  }
}
