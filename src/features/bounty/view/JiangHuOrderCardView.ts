import { component } from '#engine/scene/ClassRegistry';
import { TeamType } from '#features/team/TeamType';
import { TeamRecruitCardView } from '#features/team/view/TeamRecruitCardView';
import { UiId } from '#framework/UiId';
import { TeamDungeonConfigLO } from '#tables/bounty/TeamDungeonConfigLO';
import { TeamDungeonDifficultyConfigLO } from '#tables/bounty/TeamDungeonDifficultyConfigLO';

/** A chat card: the team for a bounty looks for members. */
@component('JiangHuOrderCardView')
export class JiangHuOrderCardView extends TeamRecruitCardView {
  protected static override readonly recruitment = {
    teamType: TeamType.TEAM_DUNGEON,
    uiId: UiId.JIANGHU_ORDER,
    textOf(difficulty: number, singleId: number): string {
      const grade = TeamDungeonDifficultyConfigLO.get(difficulty)?.name ?? '';
      const name = TeamDungeonConfigLO.get(singleId)?.name ?? '';
      return `江湖重金悬赏【${grade}】·【${name}】，无奈双拳难敌四手，望江湖同道前来助拳！`;
    },
  };
}
