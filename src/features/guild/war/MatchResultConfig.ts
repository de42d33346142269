import { FigureResultConfig, type Figures, numberOf } from '#battle/view/results/FigureResultConfig';

/** The stars of an attack in the guild war. */
export class MatchResultConfig extends FigureResultConfig {
  override figures(): Figures {
    return { lines: [], stars: numberOf(this.aditionData?.obtainStar) };
  }
}
