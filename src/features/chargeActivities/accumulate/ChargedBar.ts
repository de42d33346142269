import { component } from '#engine/scene/ClassRegistry';
import { yuanOf } from '#features/payment/price';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { claimStateOf } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, row, view } from '#ui/layout/pieces';
import type { AccumulateChargeParser } from './AccumulateChargeParser';

const ChargedBarH = bind(
  CBaseView,
  {
    captionTF: label('已累计充值', { color: Look.fadedInk }),
    accumulateTF: label('', { grow: true, align: 'left', size: TypeSize.title, color: Look.cinnabar }),
    daliyBox: row(
      { gap: 12 },
      {
        dailyTF: label('每日免费', { color: Look.fadedInk }),
        dailyReward: view(() => ClaimableCell, { scale: 0.68 }),
      },
    ),
  },
  { flow: 'row', frame: 'card', gap: 12, w: 560, h: 104, pad: [0, 24, 0, 24] },
);

/** What has been charged in an activity, and its free reward of the day. */
@component('ChargedBar')
export class ChargedBar extends ChargedBarH {
  show(parser: AccumulateChargeParser): void {
    const reward = parser.dailyReward?.rewards?.item1st;
    this.accumulateTF.text = `${yuanOf(parser.accumulateNum)}元`;
    this.daliyBox.visible = !!reward;
    if (!reward) return;
    const state = claimStateOf(true, parser.dailyRewardDrawState);
    this.dailyReward.setData({ reward, state, onClaim: () => parser.drawDailyReward() });
  }
}
