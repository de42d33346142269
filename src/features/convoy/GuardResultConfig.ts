import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import type { AttackFigures } from './GuardModule';

/** The merit of an attack on a convoy. Only a defender can win. */
export class GuardResultConfig extends FigureResultConfig {
  override figures(): Figures {
    const { addScore, isDuel }: Partial<AttackFigures> = this.aditionData ?? {};
    const score = addScore ?? 0;
    const text = `功勋 ${score < 0 ? '' : '+'}${score}`;
    return isDuel ? { lines: [], sides: [text, ''] } : { lines: [{ text, isMain: true }] };
  }
}
