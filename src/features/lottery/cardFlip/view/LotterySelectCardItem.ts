import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardCell, type RewardLike } from '#model/cell/RewardCell';
import { defineClip } from '#ui/animation/clips';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { animated, backed, box, image, view } from '#ui/layout/pieces';

export interface Card {
  /** What the card shows; left out while it is face down. */
  reward: RewardLike | undefined;
  isGrand: boolean;
  onTap(): void;
}

export const CARD_SIZE = { w: 100, h: 124 };
const WHOLE = { x: 0, y: 0, ...CARD_SIZE };
const TRAVEL_MS = 500;

defineClip('cardItemShake', {
  tracks: {
    '': {
      angle: [
        [0, 0],
        [0.05, 8],
        [0.12, -8],
        [0.2, 0],
      ],
    },
    maskImg: {
      scaleX: [
        [0.2, 1],
        [0.32, 0],
      ],
    },
    rewardBox: {
      scaleX: [
        [0.32, 0],
        [0.5, 1, 'backOut'],
      ],
    },
  },
});

const LotterySelectCardItemH = bind(
  CBaseView,
  {
    turnBox: animated(
      box(WHOLE, {
        rewardBox: backed(
          box(WHOLE, {
            glowImg: image('ui_guang', { x: 0, y: 0, w: 280, h: 280 }),
            reward: view(() => RewardCell, { x: 0, y: 0, scale: 0.76 }),
            grandImg: image('seal_大奖', { x: -28, y: 36, w: 36, h: 54, angle: 12 }),
          }),
          LookPicture.card,
        ),
        maskImg: backed(
          box(WHOLE, { emblemImg: image('ui_emblem_lotus', { x: 0, y: 0, w: 64, h: 64 }) }),
          'lottery_card_back',
        ),
      }),
      'cardItemShake',
    ),
  },
  CARD_SIZE,
);

/** One card of the board. */
@component('LotterySelectCardItem')
export class LotterySelectCardItem extends LotterySelectCardItemH {
  private card: Card | undefined;

  override onShow(): void {
    this.reward.allowClick(false);
    this.addClick(this, () => this.card?.onTap());
  }

  override onHide(): void {
    App.Tween.clearAll(this.turnBox);
    this.turnBox.pos(0, 0);
    this.settle();
    this.card = undefined;
  }

  /** A card that was seen face down and has a reward now is turned before the player's eyes. */
  setData(card: Card): void {
    const before = this.card;
    this.card = card;
    if (before && before.reward === card.reward) return;
    this.reward.setData(card.reward);
    this.reward.setEffectState(card.isGrand);
    this.glowImg.visible = this.grandImg.visible = card.isGrand;
    this.settle();
    if (!before || !card.reward) return;
    this.maskImg.scaleX = 1;
    this.rewardBox.scaleX = 0;
    this.turnBox.getComponent(Animation)?.play();
  }

  /** Moves the card to the middle of the board and back, as if all were shuffled. */
  doCenterAnim(): void {
    const { turnBox } = this;
    const back = () => App.Tween.to(turnBox, { x: 0, y: 0 }, TRAVEL_MS, 'linearNone');
    App.Tween.clearAll(turnBox);
    App.Tween.to(turnBox, { x: -this.x, y: -this.y }, TRAVEL_MS, 'linearNone', back);
  }

  private settle(): void {
    this.turnBox.getComponent(Animation)?.stop();
    this.turnBox.angle = 0;
    this.rewardBox.scaleX = this.card?.reward ? 1 : 0;
    this.maskImg.scaleX = 1 - this.rewardBox.scaleX;
  }
}
