import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import { GroupArenaMatchRuleConfigLO } from '#tables/groupArena/GroupArenaMatchRuleConfigLO';
import { GroupArenaModule } from './GroupArenaModule';
import type { LeagueOpponent } from './records';

/** The end of a challenge: what it has brought both sides. */
export class GroupArenaResultConfig extends FigureResultConfig {
  declare aditionData: { vo: LeagueOpponent };

  override figures(): Figures {
    const row = this.isWin ? GroupArenaMatchRuleConfigLO.get(this.aditionData.vo.id) : undefined;
    const { winIntegral = 0, loseIntegral = 0 } = row ?? {};
    return {
      sides: [`积分${winIntegral ? '+' : '-'}${winIntegral}`, `积分${loseIntegral ? '' : '+'}${loseIntegral}`],
      lines: [{ text: `当前积分 ${GroupArenaModule.ins.integral}`, isMain: true }],
    };
  }
}
