import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import type { AbattoirAddition } from './AbattoirModule';

/** The end of a challenge: how far it has lifted the player. */
export class AbattoirResultConfig extends FigureResultConfig {
  override figures(): Figures {
    const { before, rank }: AbattoirAddition = this.aditionData;
    const climbed = before - rank;
    return {
      sides: [climbed > 0 ? `上升${climbed}名` : '', ''],
      lines: [{ text: rank > 0 ? `当前排名 ${rank}` : '未上榜', isMain: true }],
    };
  }
}
