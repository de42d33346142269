import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { numbersOf } from '../../core/content';
import { simLog } from '../../core/simLog';
import type { BattleMAInfoVo } from '../../data/BattleInitInfo';
import { SHPlainDamageEffect } from '../SHPlainDamageEffect';

/** "rate": damage that increases with the stars of the martial art. */
export class SHFormulaDamageEffect extends SHPlainDamageEffect {
  override onInit(content: string, maSkillInfo: BattleMAInfoVo | null = null): void {
    if (!maSkillInfo) {
      simLog.error('SHEffectDamage init maSkillInfo is null');
      return;
    }
    const { baseId, star = 0 } = maSkillInfo;
    const row = MartialArtsStarConfigLO.getMultiOne(['baseId', 'star'], [Number(baseId), star]);
    if (!row) simLog.error('SHEffectDamage init starConfig is null', baseId, star);
    else if (!row.queotiety) simLog.error('SHEffectDamage init starConfig.queotiety is null', row.id);
    else {
      const [more = 0, extra = 0] = numbersOf(row.queotiety);
      this.coefficients = [Number.parseFloat(content) * (1 + more) + extra, 0];
    }
  }
}
