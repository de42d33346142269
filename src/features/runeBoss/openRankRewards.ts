import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { RuneDungeonDailyRewardData } from './RuneDungeonDailyRewardData';

/** What the places in the damage to a boss earn. */
export function openRankRewards(bossId: string): void {
  RankingMgr.ins.getData(RankType.RUNE_DUNGEON_DAILY, RuneDungeonDailyRewardData)?.setBossId(bossId);
  CommonRankRewardWin.openUI([RankType.RUNE_DUNGEON_DAILY]);
}
