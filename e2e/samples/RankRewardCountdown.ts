import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { AbattoirRewardView } from '#features/ranking/reward/view/AbattoirRewardView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { TabData } from '#ui/frames/TabData';
import type { Sample } from '../Sample';

/** The reward tab that counts down, with the bands of the quiz. */
export const sample: Sample = async ({ login }) => {
  await login();
  const subject = RankType.ANSWERING_COMMON;
  RankingWin.openUI([new TabData(subject, AbattoirRewardView, [RankingMgr.ins.getData(subject), subject])]);
};
