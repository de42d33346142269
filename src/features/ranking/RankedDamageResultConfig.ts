import { FigureResultConfig, type Figures, numberOf } from '#battle/view/results/FigureResultConfig';
import { StringUtil } from '#framework/StringUtil';
import type { UiId } from '#framework/UiId';
import { windowTitle } from '#model/gainWay/functionTitle';
import { RankingModule } from './RankingModule';

/**
 * The end of a fight for damage that is ranked: what was done now, the best of the day, and that of the first in the
 * ranking. The verdict is the damage; the additional data is the best before it.
 */
export class RankedDamageResultConfig extends FigureResultConfig {
  constructor(
    private readonly uiId: UiId,
    private readonly rankType: string,
  ) {
    super();
  }

  override get isWin(): boolean {
    return true;
  }

  override get ownVerdict(): number {
    return this.ownDamage;
  }

  override figures(): Figures {
    const { damage } = this;
    const [first] = RankingModule.ins.getRankingTopX(this.rankType, 1);
    return {
      isRecord: damage > this.bestBefore,
      lines: [
        { text: windowTitle(this.uiId) },
        { text: `本次伤害 ${StringUtil.num2Wan(damage)}`, isMain: true },
        { text: `今日最高：${StringUtil.num2Wan(Math.max(this.bestBefore, damage))}` },
        { text: `榜首伤害：${StringUtil.num2Wan(first?.value ?? 0)}` },
      ],
    };
  }

  protected get damage(): number {
    return numberOf(this.moduleObj);
  }

  protected get bestBefore(): number {
    return numberOf(this.aditionData);
  }

  protected override openResult(): void {
    super.openResult();
    RankingModule.ins.getRanking(this.rankType, 1, () => this.redraw());
  }
}
