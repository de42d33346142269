import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, redDot, stack, view } from '#ui/layout/pieces';
import { Shake } from '#ui/widgets/Shake';
import { RewardCell, type RewardLike } from '../cell/RewardCell';
import { ClaimState } from './ClaimState';

export interface Claimable {
  /** The reward, or the picture name of a chest. */
  reward: RewardLike | string;
  state: ClaimState;
  onClaim(): void;
  /** Called by a tap while there is nothing to claim. Without it, the tap shows the thing's details. */
  onPreview?(): void;
}

const ClaimableCellH = bind(
  CBaseView,
  {
    glowImg: image('ui_guang', { w: 208, h: 208 }),
    shakeBox: stack(
      { w: 110, h: 110 },
      {
        rewardCell: view(() => RewardCell),
        chestImg: image('', { w: 120, h: 120 }),
        selectImg: image(LookPicture.selected, { w: 124, h: 124, stretch: true }),
        redImg: redDot({ x: 48, y: 48 }),
      },
    ),
    maskImg: image('ui_mask', { w: 104, h: 104, stretch: true }),
    getImg: image('seal_已领', { w: 52, h: 78, angle: 12 }),
    lockImg: image('lock', { x: -38, y: 38, w: 35, h: 40 }),
  },
  { flow: 'stack', w: 110, h: 110 },
);

/** The cell of a reward that can be earned. It is locked, plain, glowing until a tap claims it, or stamped. */
@component('ClaimableCell')
export class ClaimableCell extends ClaimableCellH {
  private claimable: Claimable | undefined;

  override onShow(): void {
    this.rewardCell.allowClick(false);
    this.addClick(this, this.onTap);
    this.updateShake();
  }

  /** Enlarges the amount, to be legible in a cell that is shown at half its size. */
  set amountScale(scale: number) {
    this.rewardCell.amountTF.scaleXY(scale, scale);
  }

  setData(claimable: Claimable): void {
    this.claimable = claimable;
    const { reward, state } = claimable;
    const isChest = typeof reward === 'string';
    const isClaimed = state === ClaimState.CLAIMED;
    this.rewardCell.setData(isChest ? null : reward);
    this.rewardCell.setEffectState(!isClaimed);
    this.chestImg.skin = isChest ? reward : '';
    this.chestImg.alpha = isClaimed ? 0.45 : 1;
    this.glowImg.visible = this.redImg.visible = state === ClaimState.CLAIMABLE;
    this.selectImg.visible = !isChest && state === ClaimState.CLAIMABLE;
    this.maskImg.visible = !isChest && (isClaimed || state === ClaimState.LOCKED);
    // A locked reward is shaded only a little, as the player should still want it.
    this.maskImg.alpha = isClaimed ? 0.7 : 0.25;
    this.getImg.visible = isClaimed;
    this.lockImg.visible = state === ClaimState.LOCKED;
    this.updateShake();
  }

  private updateShake(): void {
    Shake.set(this.shakeBox, this.claimable?.state === ClaimState.CLAIMABLE);
  }

  private onTap(): void {
    const { claimable } = this;
    if (claimable?.state === ClaimState.CLAIMABLE) claimable.onClaim();
    else if (claimable?.onPreview) claimable.onPreview();
    else this.rewardCell.clickHandler();
  }
}
