import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullView } from '#ui/frames/CommonFullView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { TeamTowerLineupModel } from '../TeamTowerLineupModel';
import { TowerLineupView } from './TowerLineupView';

const TeamDungeonLineupSceneH = bind(CBaseScene, { comView: view(() => CommonFullView, { grow: true, fill: true }) });

/** For the captain: the martial arts of the whole team. */
@component('TeamDungeonLineupScene')
export class TeamDungeonLineupScene extends TeamDungeonLineupSceneH {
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
