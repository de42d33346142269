import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { NamedTab } from '#ui/frames/NamedTab';
import { TabbedScene } from '#ui/frames/TabbedScene';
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
      new NamedTab('TEAM_DUNGEON_LINEUP_MAIN', '水寨阵容|主攻', TowerLineupView, [true]),
      new NamedTab('TEAM_DUNGEON_LINEUP_ASSIST', '水寨阵容|辅助', TowerLineupView, [false]),
    ]);
  }

  override onHide(): void {
    TeamTowerLineupModel.ins.close();
  }
}
