import { RankType } from '#features/ranking/RankType';
import { BaseRankRewardData } from '#features/ranking/reward/BaseRankRewardData';
import { AbattoirRewardView } from '#features/ranking/reward/view/AbattoirRewardView';
import { MINUTE_MS } from '#framework/core/durations';
import { Schedule } from '#framework/time/Schedule';
import { UiId } from '#framework/UiId';
import { CorpsBossRankConfigLO } from '#tables/guildBoss/CorpsBossRankConfigLO';
import { CorpsBossValueConfigLO as Values } from '#tables/guildBoss/CorpsBossValueConfigLO';

/** What the places of the guilds earn when the boss goes. */
export class CorpsBossRewardData extends BaseRankRewardData {
  override readonly countdown = { running: '倒计时:$1', ended: '倒计时:已结束' };

  constructor() {
    super(RankType.CORPS_BOSS_CORPS);
  }

  override onInject(): void {
    const rows = CorpsBossRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards }));
    this.inject(UiId.CORPS_BOSS_RANK_REWARD, rows);
  }

  override getTemplate(): typeof AbattoirRewardView {
    return AbattoirRewardView;
  }

  override getEndTime(): number {
    return Schedule.previous(Values.START_CRON) + Values.DURATION_MINUTE * MINUTE_MS;
  }
}
