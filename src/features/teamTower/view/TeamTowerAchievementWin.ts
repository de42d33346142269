import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClaimState } from '#model/claim/ClaimState';
import { TeamTowerDifficultyConfigLO } from '#tables/teamTower/TeamTowerDifficultyConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { TabData } from '#ui/frames/TabData';
import { tabbedWindow } from '#ui/frames/tabbedWindow';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, label, list } from '#ui/layout/pieces';
import { TeamTowerModule } from '../TeamTowerModule';
import { TeamTowerMsg } from '../TeamTowerMsg';
import { TeamTowerNetCmd } from '../TeamTowerNetCmd';
import type { TowerLevel } from '../towerRules';
import { TeamTowerAchievementItem } from './TeamTowerAchievementItem';

const TeamTowerAchievementViewH = bind(
  CBaseView,
  {
    levelList: list(() => TeamTowerAchievementItem),
    footBox: box(
      { w: 560, h: 96 },
      {
        oneKeyBtn: button('一键领取', { main: true, x: 0, y: 0 }),
        emptyTF: label('暂无可领取的奖励', { x: 0, y: 0, w: 560, color: Look.fadedInk }),
      },
    ),
  },
  { w: 560, h: 800 },
);

@component('TeamTowerAchievementView')
export class TeamTowerAchievementView extends TeamTowerAchievementViewH {
  private difficulty = 0;

  override regView(): void {
    this.regViewFun(TeamTowerModule.ins, TeamTowerMsg.CHANGE, this.showLevels);
  }

  override onShow(): void {
    this.addClick(this.oneKeyBtn, this.drawAll);
  }

  onUpdate(difficulty: number): void {
    this.difficulty = difficulty;
    this.showLevels();
    const { levels } = this;
    const drawn = levels.rows.filter((row) => levels.stateOf(row) === ClaimState.CLAIMED);
    this.levelList.scrollTo(Math.max(0, levels.rows.indexOf(drawn.at(-1) as TowerLevel)));
  }

  private get levels() {
    return TeamTowerModule.ins.achievements(this.difficulty);
  }

  private showLevels(): void {
    const { levels } = this;
    this.levelList.array = levels.rows.map((row) => ({
      level: row,
      rewards: row.rewards?.list,
      state: levels.stateOf(row),
      onClaim: () => this.drawAll(),
    }));
    this.oneKeyBtn.visible = levels.due.length > 0;
    this.emptyTF.visible = !this.oneKeyBtn.visible;
  }

  private drawAll(): void {
    const { dueIds } = this.levels;
    if (dueIds.length > 0) TeamTowerNetCmd.ins.drawAchievements(this.difficulty, dueIds);
    else App.tips.toast('没有可领取的奖励');
  }
}

/** Each level pays once to everybody who has passed it. */
@component('TeamTowerAchievementWin')
export class TeamTowerAchievementWin extends tabbedWindow(960) {
  override onShow(): void {
    const rows = TeamTowerDifficultyConfigLO.getAll();
    const tabs = rows.map(
      ({ id, achievementTabUIID }) => new TabData(achievementTabUIID, TeamTowerAchievementView, [id]),
    );
    const current = rows.findIndex(({ id }) => id === TeamTowerModule.ins.activityInfo.difficult);
    this.comView.setData(tabs, Math.max(0, current));
  }
}
