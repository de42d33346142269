import { component } from '#engine/scene/ClassRegistry';
import { PodiumFigure } from '#features/ranking/view/PodiumFigure';
import { StringUtil } from '#framework/StringUtil';
import type { PlayerBaseVo } from '#model/player/OtherPlayerInfo';

/** A member of the best team. One medal is for all of them. */
@component('TeamDungeonRankTopView')
export class TeamDungeonRankTopView extends PodiumFigure {
  /** `text` stands before the fight power. */
  setMember(place: number, player: PlayerBaseVo | undefined, text = ''): void {
    this.setRank(place);
    this.rankImg.visible = place === 1;
    this.showPlayer(player, `${text}${StringUtil.num2Wan(player?.score ?? 0)}`);
  }
}
