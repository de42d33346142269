import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { TeamDungeonScene } from './view/TeamDungeonScene';

/** Leads to the button that makes a team for the tower, and then to the one that leads it there. */
export class TeamTowerGuide extends GuideScript {
  override addStepRun(): void {
    this.viaGameplayList(UiId.TEAM_DUNGEON, TeamDungeonScene);
    this.press(TeamDungeonScene, (scene) => scene.getTeamBtn());
  }
}
