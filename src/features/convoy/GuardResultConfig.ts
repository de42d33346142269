import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import { StringUtil } from '#framework/StringUtil';
import type { AttackFigures } from './fightConvoy';

/** The merit of an attack on a convoy. Only a defender can win, and even a defeat earns some. */
export class GuardResultConfig extends FigureResultConfig {
  override get isWin(): boolean {
    return !this.aditionData?.isDuel || super.isWin;
  }

  override figures(): Figures {
    const { addScore, isDuel }: Partial<AttackFigures> = this.aditionData ?? {};
    const lines = [{ text: `功勋 ${StringUtil.signed(addScore ?? 0)}`, isMain: true }];
    return isDuel ? { lines, sides: ['', ''] } : { lines };
  }
}
