import { TeamType } from '#features/team/TeamType';
import { TeamTowerModule } from '#features/teamTower/TeamTowerModule';
import { TeamDungeonScene } from '#features/teamTower/view/TeamDungeonScene';
import { PlayerModule } from '#model/player/PlayerModule';
import type { Sample } from '../Sample';
import { teamOf } from './JiangHuReadyWin';

/** A full team of the tower, which the player leads. */
export const sample: Sample = async ({ login }) => {
  await login();
  const moduleInfo = { level: 6, levelMap: { 7: 5 } };
  TeamTowerModule.ins.enterTeam({ ...teamOf(PlayerModule.ins.id), teamType: TeamType.TEAM_TOWER, moduleInfo });
  TeamDungeonScene.openUI();
};
