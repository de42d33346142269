import type { RankEntry } from '#features/ranking/records';
import { BaseRankRewardData } from '#features/ranking/reward/BaseRankRewardData';
import { UiId } from '#framework/UiId';
import { CorpsTrialRankConfigLO } from '#tables/guildTrial/CorpsTrialRankConfigLO';
import { TRIAL_RANKING } from './CorpsTrialBossRankData';
import { CorpsTrialModule } from './CorpsTrialModule';

/** What the places in the damage to the boss of one level earn. */
export class CorpsTrialRankRewardData extends BaseRankRewardData {
  override readonly ownCaption = '当前排名：';
  private level = 0;

  constructor() {
    super(TRIAL_RANKING);
  }

  /** A level without rows of its own pays what the first one does. */
  override onInject(): void {
    const own = CorpsTrialRankConfigLO.getMulti(['level'], [this.level]);
    const rows =
      own.length > 0
        ? own
        : CorpsTrialRankConfigLO.getAll().filter(({ level }, _at, [first]) => level === first?.level);
    this.inject(UiId.CORPS_TRIAL_RANK_REWARD, rows);
  }

  setLevel(level: number): void {
    this.level = level;
    this.onInject();
  }

  override getBottomDesc(): string {
    return '奖励于首领被击杀后通过邮件发放';
  }

  override async getSelfRanking(): Promise<RankEntry | undefined> {
    const { ranks } = CorpsTrialModule.ins;
    const { level } = this;
    if (!ranks.has(level)) await new Promise<void>((resolve) => ranks.reload(level, resolve));
    return ranks.ownOf(level);
  }
}
