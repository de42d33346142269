import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';

interface Scores {
  selfScore: number;
  selfAddScore: number;
  enemyScore: number;
  enemyAddScore: number;
}

const signed = (change: number) => (change < 0 ? `${change}` : `+${change}`);

/** The end of a challenge: both scores and what has become of them. */
export class SeekWayResultConfig extends FigureResultConfig {
  override figures(): Figures {
    const { selfScore, selfAddScore, enemyScore, enemyAddScore }: Scores = this.aditionData;
    return {
      sides: [`积分${signed(selfAddScore)}`, `积分${signed(enemyAddScore)}`],
      lines: [{ text: `当前积分 ${selfScore}`, isMain: true }, { text: `对手积分 ${enemyScore}` }],
    };
  }
}
