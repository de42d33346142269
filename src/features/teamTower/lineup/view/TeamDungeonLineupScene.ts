import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { TeamTowerLineupModel } from '../TeamTowerLineupModel';
import { TowerLineupView } from './TowerLineupView';

/** For the captain: the martial arts of the whole team. */
@component('TeamDungeonLineupScene')
export class TeamDungeonLineupScene extends TabbedScene {
  override regView(): void {
    followReconnection(this, () => TeamTowerLineupModel.ins.askAgain());
  }

  override onShow(): void {
    TeamTowerLineupModel.ins.open();
    this.comView.setData([
      new TabData('TEAM_DUNGEON_LINEUP_MAIN', TowerLineupView, [true]),
      new TabData('TEAM_DUNGEON_LINEUP_ASSIST', TowerLineupView, [false]),
    ]);
  }

  override onHide(): void {
    TeamTowerLineupModel.ins.close();
  }
}
