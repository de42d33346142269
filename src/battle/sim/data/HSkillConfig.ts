import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { rowClass, rowOf } from '#tables/core/RowClasses';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    HSkillConfigLO: HSkillConfig;
  }
}

interface CampEffect {
  effectId: string;
  /** Camp level from which this presentation is used. */
  level: number;
}

/** A skill's row. It knows which presentation, and so which timing, the skill has for each camp. */
@rowClass('HSkillConfigLO')
export class HSkillConfig extends rowOf(HSkillConfigLO) {
  /** One id for all camps, or one for each. */
  private presentation?: string | ReadonlyMap<number, CampEffect>;

  /** True if the skill is shown at all. */
  get hasCfg(): boolean {
    return this.skillEffect !== '';
  }

  /** Null if the row has no id for this camp. */
  getSkillEffectId(campId = 0, campLevel = 0): string | null {
    this.presentation ??= parse(this.skillEffect);
    if (typeof this.presentation === 'string') return this.presentation || null;
    const own = this.presentation.get(campId);
    if (own && campLevel >= own.level) return own.effectId;
    return this.presentation.get(0)?.effectId ?? null;
  }

  getAllSkillEffectId(): string[] {
    this.presentation ??= parse(this.skillEffect);
    if (typeof this.presentation === 'string') return this.presentation ? [this.presentation] : [];
    return [...this.presentation.values()].map(({ effectId }) => effectId);
  }
}

/** Parses "0:dao_1,3_2:dao_2": camp, its lowest level, and id. A text that doesn't begin with a digit is one id. */
function parse(text: string): string | ReadonlyMap<number, CampEffect> {
  if (!/^\d/.test(text)) return text;
  const byCamp = new Map<number, CampEffect>();
  for (const entry of text.split(',')) {
    const [camp = '', effectId = ''] = entry.split(':');
    const [campId, level = 0] = camp.split('_').map(Number);
    if (campId !== undefined) byCamp.set(campId, { effectId, level });
  }
  return byCamp;
}
