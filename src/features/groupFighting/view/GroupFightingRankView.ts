import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import type { RankEntry } from '#features/ranking/records';
import { BoardPager } from '#features/ranking/view/BoardPager';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankingItem } from '#features/ranking/view/RankingItem';
import { RankSelfBar } from '#features/ranking/view/RankSelfBar';
import { RankTopItem } from '#features/ranking/view/RankTopItem';
import { BOARD_OPTIONS, rankBoard } from '#features/ranking/view/rankBoard';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { StarType } from '#ui/widgets/star/StarType';
import { starRow, starsOfSize } from '#ui/widgets/star/starRow';
import { mostStars, stageOf } from '../stages';

const STAR_SIZE = 24;

/** Shows the stars of a player's stage; none at the last stage, where only the place counts. */
function showStageStars(starBox: Node, entry: RankEntry | undefined): void {
  const stage = stageOf(entry?.value);
  const most = mostStars(stage);
  starBox.visible = most > 0;
  if (stage && starBox.visible) {
    starsOfSize(starBox, STAR_SIZE).renderGroupOpt(StarType.GROUP_FIGHTING, stage.star, most, false);
  }
}

const GroupFightingRankTopItemH = bind(RankTopItem, { starBox: starRow({ x: 0, y: -140, w: 176 }) });

@component('GroupFightingRankTopItem')
class GroupFightingRankTopItem extends GroupFightingRankTopItemH {
  override setData(entry: RankEntry | undefined, data: BaseRankData): void {
    super.setData(entry, data);
    showStageStars(this.starBox, entry);
  }
}

const ROW_STARS = { x: 192, y: -30, w: 128 };

const GroupFightingRankListItemH = bind(RankingItem, { starBox: starRow(ROW_STARS) });

@component('GroupFightingRankListItem')
class GroupFightingRankListItem extends GroupFightingRankListItemH {
  override setData(entry: RankEntry, data: BaseRankData): void {
    super.setData(entry, data);
    showStageStars(this.starBox, entry);
  }
}

const GroupFightingSelfRankItemH = bind(RankSelfBar, { starBox: starRow(ROW_STARS) });

@component('GroupFightingSelfRankItem')
class GroupFightingSelfRankItem extends GroupFightingSelfRankItemH {
  override setData(data: BaseRankData): void {
    super.setData(data);
    showStageStars(this.starBox, data.getMyRank());
  }
}

const GroupFightingRankViewH = bind(
  CBaseView,
  rankBoard(
    () => GroupFightingRankTopItem,
    () => GroupFightingRankListItem,
    () => GroupFightingSelfRankItem,
  ),
  BOARD_OPTIONS,
);

/** The players by their stages, whose stars stand beside their names, as the tab of a frame. */
@component('GroupFightingRankView')
export class GroupFightingRankView extends GroupFightingRankViewH {
  declare private pager: BoardPager;

  override onInit(): void {
    this.pager = new BoardPager(this);
  }

  override regView(): void {
    followPlaces(this, () => void this.pager.again());
  }

  override onHide(): void {
    this.pager.stop();
  }

  onUpdate(data?: BaseRankData): void {
    this.pager.show(data);
  }
}
