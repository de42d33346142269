import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import { StringUtil } from '#framework/StringUtil';

/** The guild's bosses are worn down by many battles: each ends with the damage that it has done. */
export class TrialResultConfig extends FigureResultConfig {
  override get isWin(): boolean {
    return true;
  }

  override get ownVerdict(): { damage: number } {
    return { damage: this.ownDamage };
  }

  override figures(): Figures {
    const damage = Number(this.moduleObj?.damage) || 0;
    return { lines: [{ text: '本次伤害' }, { text: StringUtil.num2Wan(damage), isMain: true }] };
  }
}
