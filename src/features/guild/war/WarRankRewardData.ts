import { RankType } from '#features/ranking/RankType';
import { BaseRankRewardData } from '#features/ranking/reward/BaseRankRewardData';
import { AbattoirRewardView } from '#features/ranking/reward/view/AbattoirRewardView';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { CorpsMatchRankConfigLO } from '#tables/guildWar/CorpsMatchRankConfigLO';
import { CorpsMatchModule } from './CorpsMatchModule';

/** What the places of the guilds earn at the end of a season. */
export class WarRankRewardData extends BaseRankRewardData {
  constructor() {
    super(RankType.CORPS_MATCH);
  }

  override onInject(): void {
    const rows = CorpsMatchRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards }));
    this.inject(UiId.CORPS_MATCH_RANK_REWARD, rows);
  }

  override getTemplate(): typeof AbattoirRewardView {
    return AbattoirRewardView;
  }

  /** Between two seasons nothing is on its way. */
  override getEndTime(): number {
    const { seasonEndTime = 0 } = CorpsMatchModule.ins.calendar.times ?? {};
    return seasonEndTime > TimerMgr.time ? seasonEndTime : 0;
  }
}
