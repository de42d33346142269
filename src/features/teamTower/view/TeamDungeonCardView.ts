import { component } from '#engine/scene/ClassRegistry';
import { TeamType } from '#features/team/TeamType';
import { TeamRecruitCardView } from '#features/team/view/TeamRecruitCardView';
import { UiId } from '#framework/UiId';
import { TeamTowerConfigLO } from '#tables/teamTower/TeamTowerConfigLO';
import { TeamTowerDifficultyConfigLO } from '#tables/teamTower/TeamTowerDifficultyConfigLO';
import { TeamDungeonScene } from './TeamDungeonScene';

/** A team of the tower looks for members. */
@component('TeamDungeonCardView')
export class TeamDungeonCardView extends TeamRecruitCardView {
  protected static override readonly recruitment = {
    teamType: TeamType.TEAM_TOWER,
    uiId: UiId.TEAM_DUNGEON,
    textOf(difficulty: number, singleId: number): string {
      const water = TeamTowerDifficultyConfigLO.get(difficulty)?.name ?? '';
      const name = TeamTowerConfigLO.get(singleId)?.name ?? '';
      return `在下欲讨伐十二连环坞的【${water}】·【${name}】，无奈双拳难敌四手，望江湖同道前来助拳！`;
    },
    onJoin: () => TeamDungeonScene.openUI(),
  };
}
