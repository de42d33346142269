import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { UiId } from '#framework/UiId';
import { TabData } from '#ui/frames/TabData';
import { SeekwayFinalRankView } from './SeekwayFinalRankView';
import { SeekwayRankingView } from './SeekwayRankingView';

const TABS = [
  { uiId: UiId.SEEK_WAY_RANK, view: SeekwayRankingView, type: RankType.SEEK_WAY },
  { uiId: UiId.KING_BATTLE_RANK, view: SeekwayFinalRankView, type: RankType.KING_BATTLE },
  { uiId: UiId.KING_BATTLE_HOT_RANK, view: SeekwayRankingView, type: RankType.KING_BATTLE_HOT },
  { uiId: UiId.KING_BATTLE_BET_RANK, view: SeekwayRankingView, type: RankType.KING_BATTLE_BET },
];

/** The four rankings of a season, with a tab each. */
export function openRankings(index = 0): void {
  const tabs = TABS.map(({ uiId, view, type }) => new TabData(uiId, view, [RankingMgr.ins.getRankData(type)]));
  RankingWin.openUI1(tabs, index);
}
