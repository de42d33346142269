import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import { RankingView } from '#features/ranking/view/RankingView';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { showGroups } from '../groupMenu';

const SeekwayRankingViewH = bind(
  CBaseView,
  {
    menuItem: view(() => CommonSelectMenuButton),
    rankView: view(() => RankingView, { grow: true, fill: true }),
  },
  { w: 560, h: 972, gap: 8 },
);

/** A ranking that each group of the season has for itself. */
@component('SeekwayRankingView')
export class SeekwayRankingView extends SeekwayRankingViewH {
  onUpdate(data?: BaseRankData): void {
    showGroups(this.menuItem, (group) => this.rankView.onUpdate(data, group));
  }
}
