import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import type { ChargeSignParser } from '#features/chargeActivities/ChargeSignParser';
import type { LevelRowData } from '#features/fund/levels/FundLevelRewardItem';
import { LevelTrack } from '#features/fund/levels/LevelTrack';
import { StringUtil } from '#framework/StringUtil';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { heldSign } from '../predestination';
import { ImmortalPredestinationWin } from './ImmortalPredestinationWin';
import { PassBar } from './PassBar';
import { PredestinationTab } from './PredestinationTab';

const SignViewH = bind(PredestinationTab, {
  track: view(() => LevelTrack, { grow: true, fill: true }),
  passBar: view(() => PassBar),
});

/** The paid sign-in. */
@component('ImmortalPredestinationSignView')
export class ImmortalPredestinationSignView extends SignViewH {
  protected override fill(): void {
    const sign = heldSign();
    const base = sign?.baseConfigLo;
    if (!sign || !base) return;
    this.banner.show({
      title: '仙山晨课',
      slogan: '日日叩山门，仙人自相赠',
      color: 'green',
      emblem: 'mountain-cave',
      bestReward: sign.rewardLos.at(-1)?.chargeRewards?.item1st,
      endTime: sign.endTime,
      onEnd: () => ImmortalPredestinationWin.closeUI(),
    });
    this.track.show(dayRows(sign), ['天数', '基础奖励', '进阶奖励']);
    this.passBar.show({
      text: `第${StringUtil.getChineseNum(sign.nowDay)}天`,
      chargeId: base.chargeId,
      isBought: sign.hasBuy,
      onBuy: () => ActivityNetCmd.ins.order(sign.activityId, base.chargeId, 1, base.chargeId, base.id),
    });
  }

  protected override scrollToStart(): void {
    this.track.scrollToNext();
  }
}

/** A free reward draws all free ones; paid ones are drawn day by day. */
function dayRows(sign: ChargeSignParser): LevelRowData[] {
  return sign.rewardLos.map((row, index, rows) => {
    const next = rows[index + 1];
    return {
      text: `第${StringUtil.getChineseNum(row.day)}天`,
      wayToNext: next && Number(sign.isFinish(next)),
      free: {
        rewards: row.freeRewards?.list,
        state: sign.checkState(row),
        onDraw: () => ActivityNetCmd.ins.drawItemReward(row.baseId),
      },
      charge: {
        rewards: row.chargeRewards?.list,
        state: sign.checkState(row, true),
        onDraw: () => ActivityNetCmd.ins.drawItemReward(row.baseId, row.id),
      },
    };
  });
}
