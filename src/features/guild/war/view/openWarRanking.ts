import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { AbattoirRewardView } from '#features/ranking/reward/view/AbattoirRewardView';
import { CorpsRankView } from '#features/ranking/view/CorpsRankView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { UiId } from '#framework/UiId';
import { NamedTab } from '#ui/frames/NamedTab';
import { TabData } from '#ui/frames/TabData';

/** The guilds of the season, and what their places earn. */
export function openWarRanking(): void {
  RankingWin.openUI([
    new NamedTab(UiId.CORPS_MATCH_RANKING, '挑战赛排行|帮派', CorpsRankView, [
      RankingMgr.ins.getRankData(RankType.CORPS_MATCH),
    ]),
    rankRewardTab(),
  ]);
}

export function rankRewardTab(): TabData {
  const rewards = RankingMgr.ins.getData(RankType.CORPS_MATCH);
  return new TabData(UiId.CORPS_MATCH_RANK_REWARD, AbattoirRewardView, [rewards, UiId.CORPS_MATCH_RANK_REWARD]);
}
