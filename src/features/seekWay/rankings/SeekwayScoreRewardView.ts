import { component } from '#engine/scene/ClassRegistry';
import { RankRewardItem } from '#features/ranking/reward/view/RankRewardItem';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list, view } from '#ui/layout/pieces';
import { SeekWayModule } from '../SeekWayModule';
import { SeekWayMsg } from '../SeekWayMsg';
import { SeekWayNetCmd } from '../SeekWayNetCmd';
import { scoreRewards } from './rankRewards';
import { SeekwayOwnRewardLine } from './SeekwayOwnRewardLine';

const SeekwayScoreRewardViewH = bind(
  CBaseView,
  { bandList: list(() => RankRewardItem), ownLine: view(() => SeekwayOwnRewardLine) },
  { w: 560, h: 850, gap: 8 },
);

/** What the final score earns. */
@component('SeekwayScoreRewardView')
export class SeekwayScoreRewardView extends SeekwayScoreRewardViewH {
  override regView(): void {
    this.regViewFun(SeekWayModule.ins, [SeekWayMsg.INFO, SeekWayMsg.UPDATE_STAGE], this.showOwn);
  }

  onUpdate(): void {
    scoreRewards.onInject();
    this.bandList.array = [...(scoreRewards.getRewardDataByType(UiId.SEEKWAY_SCORE_REW) ?? [])].reverse();
    this.bandList.scrollTo(0);
    this.showOwn();
  }

  private showOwn(): void {
    const { score, canDrawRankReward: canClaim, info } = SeekWayModule.ins;
    const rewards = scoreRewards.getSelfReward(UiId.SEEKWAY_SCORE_REW, score);
    const isClaimed = !!info?.drawRankReward;
    this.ownLine.show({
      text: `我的积分:${score}`,
      rewards,
      canClaim,
      isClaimed,
      onClaim() {
        if (canClaim) SeekWayNetCmd.ins.drawRankReward();
        else if (isClaimed) App.tips.toast('奖励已领取');
        else App.tips.toast(rewards.length > 0 ? '还未到达领取时间' : '积分不足，暂无奖励');
      },
    });
  }
}
