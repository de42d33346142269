import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { CorpsRankView } from '#features/ranking/view/CorpsRankView';
import { RankingView } from '#features/ranking/view/RankingView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { TabData } from '#ui/frames/TabData';
import type { Sample } from '../Sample';

/** Players and guilds in the tabs of a frame. */
export const sample: Sample = async ({ login }) => {
  await login();
  RankingWin.openUI([
    new TabData('ANSWERING_COMMON', RankingView, [new BaseRankData(RankType.GUARD_PLAYER)]),
    new TabData('ANSWERING_MARTIAL_ARTS', CorpsRankView, [new BaseRankData(RankType.GUARD_CORPS)]),
  ]);
};
