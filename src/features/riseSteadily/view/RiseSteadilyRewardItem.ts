import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { RewardCell } from '#model/cell/RewardCell';
import { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { button, image, label, redDot, repeat } from '#ui/layout/pieces';
import type { RiseSteadilyParser, RiseStep } from '../RiseSteadilyParser';

export const STEP_SIZE = { w: 128, h: 272 };
const SHOWN_REWARDS = 2;

const RiseSteadilyRewardItemH = bind(
  CBaseView,
  {
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: STEP_SIZE.w + 8, h: STEP_SIZE.h + 8, stretch: true }),
    rewardBox: repeat(() => RewardCell, { gap: 4, x: 0, y: 36 }),
    drawBtn: button('领取', { x: 0, y: -92, w: 112, h: 72, main: true, size: TypeSize.normal }),
    taskNumTF: label('', { x: 0, y: -92, w: 104, size: TypeSize.small, color: Look.fadedInk }),
    drawImg: image('seal_已领', { x: 0, y: -88, w: 48, h: 72, angle: 12 }),
    redImg: redDot({ wtop: -4, wright: -4 }),
  },
  { frame: 'card', ...STEP_SIZE },
);

/** One step with its reward. A tap selects it. */
@component('RiseSteadilyRewardItem')
export class RiseSteadilyRewardItem extends RiseSteadilyRewardItemH {
  private shown: { parser: RiseSteadilyParser; step: RiseStep } | undefined;

  override onShow(): void {
    this.addClick(this.drawBtn, () => this.shown?.parser.claim(this.shown.step));
  }

  setData(parser: RiseSteadilyParser, step: RiseStep, isSelected: boolean): void {
    this.shown = { parser, step };
    const state = parser.getRewardState(step);
    this.selectImg.visible = isSelected;
    this.redImg.visible = parser.hasSomethingAt(step);
    this.drawImg.visible = state === ClaimState.CLAIMED;
    this.drawBtn.visible = step.id === parser.getCanReward().at(-1)?.id;
    this.taskNumTF.visible = !this.drawImg.visible && !this.drawBtn.visible;
    this.taskNumTF.text = state === ClaimState.UNREACHED ? `${StringUtil.num2Wan2(step.score)}积分` : '待领取';
    this.rewardBox.alpha = state === ClaimState.CLAIMED ? 0.55 : 1;
    this.rewardBox.show(step.rewards?.list.slice(0, SHOWN_REWARDS) ?? [], (cell, reward) => {
      cell.scaleXY(0.76, 0.76).setData(reward);
      // The first tap on a step is for choosing it.
      cell.allowClick(isSelected);
    });
  }
}
