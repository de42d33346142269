import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { OpponentCard } from '#model/player/view/OpponentCard';
import { GroupArenaMatchRuleConfigLO } from '#tables/groupArena/GroupArenaMatchRuleConfigLO';
import { GroupArenaNetCmd } from '../GroupArenaNetCmd';
import type { LeagueOpponent } from '../records';

/** One of the three on offer. */
@component('GroupArenaOpponentItem')
export class GroupArenaOpponentItem extends OpponentCard {
  show(opponent: LeagueOpponent): void {
    const { name, fight, mirrorFighter } = opponent.mirror;
    const gain = `胜利积分 ${GroupArenaMatchRuleConfigLO.get(opponent.id)?.winIntegral ?? 0}`;
    const { roleId, modelId } = mirrorFighter?.modelInfo ?? {};
    this.showOpponent({ name, fight: StringUtil.num2Wan8(fight), gain, roleId, modelId }, () =>
      GroupArenaNetCmd.ins.challenge(opponent),
    );
  }
}
