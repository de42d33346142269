import { RankType } from '#features/ranking/RankType';
import { BaseRankRewardData } from '#features/ranking/reward/BaseRankRewardData';
import { UiId } from '#framework/UiId';
import { RuneDungeonDailyRankConfigLO } from '#tables/runeBoss/RuneDungeonDailyRankConfigLO';
import { groupOfDay } from './groupOfDay';
import { RuneBossModule } from './RuneBossModule';

/** What today's places in the damage to one boss earn. */
export class RuneDungeonDailyRewardData extends BaseRankRewardData {
  private bossId = '';

  constructor() {
    super(RankType.RUNE_DUNGEON_DAILY);
  }

  override onInject(): void {
    const day = groupOfDay(RuneDungeonDailyRankConfigLO.getAll(), RuneBossModule.ins.openDay);
    const rows = RuneDungeonDailyRankConfigLO.getMulti(['day', 'bossId'], [day, this.bossId]);
    this.inject(UiId.RUNE_BOSS_DAILY_REW, rows);
  }

  setBossId(bossId: string): void {
    this.bossId = bossId;
    this.onInject();
  }

  override getBottomDesc(): string {
    return '<color=#5D6779>奖励于当天<color=#2a9315>23：59</color>后通过邮件发放</color>';
  }
}
