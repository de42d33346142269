import { StringUtil } from '#framework/StringUtil';
import { BANNER_GOLD } from '#model/cell/bannerTitle';
import type { RewardLike } from '#model/cell/RewardCell';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, repeat } from '#ui/layout/pieces';

export interface Day {
  /** From 1. */
  day: number;
  /** Some cards mark today. */
  isToday?: boolean;
  rewards: readonly RewardLike[];
  /** Stands below the rewards. */
  name?: string | undefined;
  state: ClaimState;
  onClaim(): void;
}

const CELL_SIZE = 110;
/** The size of a cell that waits to be claimed, with its frame and its red dot, while it shakes. */
const DUE_SIZE = 132;
/** How much of the card's height a cell takes. */
const CELL_SHARE = 0.52;
const MARGIN = 8;
/** A card that is this much wider than high is the last day's, and stands out until it is claimed. */
const PRIZE_SHAPE = 1.5;

const DayCardH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0, stretch: true }),
    prizeImg: image('ui_banner_red', { sidedAlign: 0 }),
    lightImg: image(LookPicture.selected, { sidedAlign: 0, stretch: true }),
    dayTF: label('', { x: 0, wtop: 16 }),
    rewardBox: repeat(() => ClaimableCell, { flow: 'box', x: 0, y: -4, w: 0, h: 0 }),
    nameTF: label('', { x: 0, wbottom: 14, w: 152, size: TypeSize.small, color: Look.fadedInk }),
  },
  { w: 176, h: 200 },
);

/** One day of a sign-in: its rewards, and a tap anywhere on it claims them when they wait. It may be given any width. */
export class DayCard extends DayCardH {
  private shown: Day | undefined;

  override onShow(): void {
    this.addClick(this, () => this.shown?.state === ClaimState.CLAIMABLE && this.shown.onClaim());
  }

  show(shown: Day): void {
    this.shown = shown;
    const { day, rewards, name = '', state, onClaim } = shown;
    const isDue = state === ClaimState.CLAIMABLE;
    const isPrize = this.w > this.h * PRIZE_SHAPE && state !== ClaimState.CLAIMED;
    this.bgImg.skin = this.groundOf(state);
    this.dayTF.text = `第${StringUtil.getChineseNum(day)}天`;
    this.dayTF.fontColor = isPrize ? BANNER_GOLD : isDue ? Look.cinnabar : Look.ink;
    this.nameTF.text = name;
    this.nameTF.fontColor = isPrize ? Look.paper : Look.fadedInk;
    this.prizeImg.visible = isPrize;
    this.lightImg.visible = isDue;
    this.rewardBox.y = name ? -4 : -16;
    const room = Math.min((this.w - 2 * MARGIN) / rewards.length, this.h * CELL_SHARE);
    const step = Math.min(room + 12, (this.w - 2 * MARGIN) / rewards.length);
    const scale = Math.min((room - 4) / CELL_SIZE, step / DUE_SIZE);
    this.rewardBox.show(rewards, (cell, reward, index) => {
      cell.scaleXY(scale, scale).pos((index - (rewards.length - 1) / 2) * step, 0);
      cell.setData({ reward, state, onClaim });
      cell.node.isTouchPaused = isDue;
    });
  }

  protected groundOf(_state: ClaimState): string {
    return LookPicture.card;
  }
}
