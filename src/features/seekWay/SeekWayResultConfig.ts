import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import { StringUtil } from '#framework/StringUtil';

interface Scores {
  selfScore: number;
  selfAddScore: number;
  enemyScore: number;
  enemyAddScore: number;
}

/** The end of a challenge: both scores and what has become of them. */
export class SeekWayResultConfig extends FigureResultConfig {
  override figures(): Figures {
    const { selfScore, selfAddScore, enemyScore, enemyAddScore }: Scores = this.aditionData;
    return {
      sides: [`积分${StringUtil.signed(selfAddScore)}`, `积分${StringUtil.signed(enemyAddScore)}`],
      lines: [{ text: `当前积分 ${selfScore}`, isMain: true }, { text: `对手积分 ${enemyScore}` }],
    };
  }
}
