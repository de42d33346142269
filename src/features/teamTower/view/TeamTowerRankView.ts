import { component } from '#engine/scene/ClassRegistry';
import type { BaseRankData } from '#features/ranking/BaseRankData';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { RankType } from '#features/ranking/RankType';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { BOARD_OPTIONS, rankBoard } from '#features/ranking/view/rankBoard';
import { followReconnection } from '#login/account/followReconnection';
import { TeamTowerDifficultyConfigLO } from '#tables/teamTower/TeamTowerDifficultyConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import type { TowerRankEntry } from '../records';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamTowerFigure } from './TeamTowerFigure';
import { TeamTowerOwnRankLine, TeamTowerRankLine } from './TeamTowerRankLine';

const TeamTowerRankViewH = bind(
  CBaseView,
  rankBoard(
    () => TeamTowerFigure,
    () => TeamTowerRankLine,
    () => TeamTowerOwnRankLine,
  ),
  BOARD_OPTIONS,
);

/** The teams of one difficulty: the members of the first on the podium, the others below. */
@component('TeamTowerRankView')
export class TeamTowerRankView extends TeamTowerRankViewH {
  /** Counts what has been shown: a reply for an earlier showing is dropped. */
  private turn = 0;
  private shown: Parameters<TeamTowerRankView['onUpdate']> | undefined;

  /** The reply may have been lost with the line. */
  override regView(): void {
    followReconnection(this, () => {
      if (this.selfView.visible) this.rankList.loadAgain();
      else if (this.shown) void this.onUpdate(...this.shown);
    });
  }

  override onHide(): void {
    this.turn++;
  }

  async onUpdate(data: BaseRankData, difficulty: number): Promise<void> {
    const turn = ++this.turn;
    this.shown = [data, difficulty];
    [this.titleOneTF.text = '', this.titleTwoTF.text = ''] = data.titles;
    this.rankList.loadHandler = (page) => void this.load(data, difficulty, page);
    this.rankList.clear();
    this.selfView.visible = false;
    await data.requestRanking(1, difficulty);
    if (turn !== this.turn) return;
    this.fill(data, difficulty);
    this.selfView.visible = true;
    this.selfView.setData(data.getMyRank(difficulty));
  }

  private async load(data: BaseRankData, difficulty: number, page: number): Promise<void> {
    const { turn } = this;
    if (!data.hasMore(difficulty)) return;
    await data.requestRanking(page, difficulty);
    if (turn === this.turn) this.fill(data, difficulty);
  }

  private fill(data: BaseRankData, difficulty: number): void {
    const ranks = data.getRanks(difficulty);
    const [first] = ranks as TowerRankEntry[];
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      place.setMember(index + 1, first?.players?.[index], `${first?.value}层 `);
    }
    this.rankList.changeArray(ranks.filter(({ rank }) => rank > 1));
  }
}

/** A tab for each difficulty, with that of the season in front. */
export function openTowerRanking(): void {
  const data = RankingMgr.ins.getRankData(RankType.TEAM_TOWER);
  const rows = TeamTowerDifficultyConfigLO.getAll();
  const tabs = rows.map(({ id, rankTabUIID }) => new TabData(rankTabUIID, TeamTowerRankView, [data, id]));
  RankingWin.openUI1(
    tabs,
    Math.max(
      0,
      rows.findIndex(({ id }) => id === TeamTowerModule.ins.season.difficult),
    ),
  );
}
