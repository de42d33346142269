import type { SkillRow } from '../data/rows';

interface CampEffect {
  effectId: string;
  level: number;
}

/** One id for everybody, or one for each camp from a level on. */
type Presentation = string | ReadonlyMap<number, CampEffect>;

const presentations = new WeakMap<SkillRow, Presentation>();

/** Whether the skill is shown at all. */
export function hasCfg(row: SkillRow): boolean {
  return row.skillEffect !== '';
}

/** The presentation, and with it the timing, of a skill for a camp; null when the row names none for it. */
export function getSkillEffectId(row: SkillRow, campId = 0, campLevel = 0): string | null {
  const presentation = presentationOf(row);
  if (typeof presentation === 'string') return presentation || null;
  const own = presentation.get(campId);
  if (own && campLevel >= own.level) return own.effectId;
  return presentation.get(0)?.effectId ?? null;
}

export function getAllSkillEffectId(row: SkillRow): string[] {
  const presentation = presentationOf(row);
  if (typeof presentation === 'string') return presentation ? [presentation] : [];
  return [...presentation.values()].map(({ effectId }) => effectId);
}

function presentationOf(row: SkillRow): Presentation {
  let presentation = presentations.get(row);
  if (presentation === undefined) {
    presentation = /^\d/.test(row.skillEffect) ? parse(row.skillEffect) : row.skillEffect;
    presentations.set(row, presentation);
  }
  return presentation;
}

/** "0:dao_1,3_2:dao_2": camp, from which of its levels on, id. */
function parse(text: string): ReadonlyMap<number, CampEffect> {
  const byCamp = new Map<number, CampEffect>();
  for (const entry of text.split(',')) {
    const [camp = '', effectId = ''] = entry.split(':');
    const [campId, level] = camp.split('_');
    byCamp.set(Number(campId), { effectId, level: Number(level ?? 0) });
  }
  return byCamp;
}
