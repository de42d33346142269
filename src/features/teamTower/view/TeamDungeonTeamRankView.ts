import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import type { SubKey } from '#features/ranking/records';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { RankPages } from '#features/ranking/view/RankPages';
import { BOARD_OPTIONS, rankBoard } from '#features/ranking/view/rankBoard';
import { TeamTowerDifficultyConfigLO } from '#tables/teamTower/TeamTowerDifficultyConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import type { TowerRankEntry } from '../records';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamDungeonRankTopView } from './TeamDungeonRankTopView';
import { TeamDungeonSelfRankView, TeamDungeonTeamRankListItem } from './TeamDungeonTeamRankListItem';

const TeamDungeonTeamRankViewH = bind(
  CBaseView,
  rankBoard(
    () => TeamDungeonRankTopView,
    () => TeamDungeonTeamRankListItem,
    () => TeamDungeonSelfRankView,
  ),
  BOARD_OPTIONS,
);

/** The teams of one difficulty: the members of the first on the podium, the others below. */
@component('TeamDungeonTeamRankView')
export class TeamDungeonTeamRankView extends TeamDungeonTeamRankViewH {
  declare private pages: RankPages;

  override onInit(): void {
    this.pages = new RankPages(this.rankList, (data, difficulty) => this.fill(data, difficulty));
  }

  override regView(): void {
    followPlaces(this, () => void this.pages.again());
  }

  override onHide(): void {
    this.pages.stop();
  }

  onUpdate(data: BaseRankData, difficulty: number): void {
    [this.titleOneTF.text = '', this.titleTwoTF.text = ''] = data.titles;
    this.selfView.visible = false;
    this.pages.show(data, difficulty);
  }

  private fill(data: BaseRankData, difficulty: SubKey): void {
    const ranks = data.getRanks(difficulty);
    const [first] = ranks as TowerRankEntry[];
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      place.setMember(index + 1, first?.players?.[index], `${first?.value}层 `);
    }
    this.rankList.array = ranks.filter(({ rank }) => rank > 1);
    this.selfView.visible = true;
    this.selfView.setData(data.getMyRank(difficulty));
  }
}

/** A tab for each difficulty, with that of the season in front. */
export function openTowerRanking(): void {
  const data = RankingMgr.ins.getRankData(RankType.TEAM_TOWER);
  const rows = TeamTowerDifficultyConfigLO.getAll();
  const tabs = rows.map(({ id, rankTabUIID }) => new TabData(rankTabUIID, TeamDungeonTeamRankView, [data, id]));
  RankingWin.openUI1(
    tabs,
    Math.max(
      0,
      rows.findIndex(({ id }) => id === TeamTowerModule.ins.activityInfo.difficult),
    ),
  );
}
