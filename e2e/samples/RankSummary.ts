import { RankType } from '#features/ranking/RankType';
import { RankListView } from '#features/ranking/view/RankListView';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ root, login }) => {
  await login();
  const summary = createView(RankListView);
  summary.rankTypes = [RankType.MAIN_LINE, RankType.DARK_SINGLE];
  root.addChildLast(summary);
};
