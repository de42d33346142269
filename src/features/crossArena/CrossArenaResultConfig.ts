import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import { StringUtil } from '#framework/StringUtil';
import { CrossArenaModule } from './CrossArenaModule';
import type { ArenaVerdict } from './records';

/** The end of an attack: what it has done to the player's score. */
export class CrossArenaResultConfig extends FigureResultConfig {
  declare moduleObj: ArenaVerdict | null;

  override figures(): Figures {
    const result = this.moduleObj?.arenaBattleResult;
    // The verdict got lost.
    if (!result) return { lines: [] };
    const change = Number(result.score ?? 0);
    return {
      lines: [
        { text: `积分 ${StringUtil.signed(change)}`, isMain: true },
        { text: `当前积分 ${CrossArenaModule.ins.scoreAfter(change)}` },
      ],
    };
  }
}
