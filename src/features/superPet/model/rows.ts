import type { Id } from '#framework/requests/Commands';
import type { TableRow } from '#tables/core/TableRow';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import type { SuperPetEgeConfigLO } from '#tables/superPet/SuperPetEgeConfigLO';
import type { SuperPetGalleryConfigLO } from '#tables/superPet/SuperPetGalleryConfigLO';
import { SuperPetIntelligenceConfigLO } from '#tables/superPet/SuperPetIntelligenceConfigLO';
import type { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import type { SuperPetQualityConfigLO } from '#tables/superPet/SuperPetQualityConfigLO';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';

export type BandRow = TableRow<typeof SuperPetIntelligenceConfigLO>;
export type StageRow = TableRow<typeof SuperPetIntelligenceInfoConfigLO>;
export type QualityRow = TableRow<typeof SuperPetQualityConfigLO>;
export type SkillLevelRow = TableRow<typeof SuperPetSkillLevelConfigLO>;
export type EggRow = TableRow<typeof SuperPetEgeConfigLO>;
export type GalleryRow = TableRow<typeof SuperPetGalleryConfigLO>;

/** The bands of aptitude that a kind goes through. */
export function bandsOf(baseId: number): readonly BandRow[] {
  const kind = SuperPetConfigLO.get(baseId);
  return kind ? SuperPetIntelligenceConfigLO.getMulti(['type'], [kind.initIntelligence]) : [];
}

/** An aptitude that lies in no band counts as the last. */
export function getIntelligenceLo({ baseId, intelligence }: { baseId: number; intelligence: number }) {
  const bands = bandsOf(baseId);
  return bands.find(({ min, max }) => min <= intelligence && intelligence <= max) ?? bands.at(-1);
}

/** All levels of a skill. */
export function getSkillPreList(skillId: Id | null | undefined): readonly SkillLevelRow[] {
  return skillId ? SuperPetSkillLevelConfigLO.getMulti(['skillId'], [skillId]) : [];
}

export function skillLevelRow(skillId: Id | null | undefined, level: number): SkillLevelRow | undefined {
  return getSkillPreList(skillId).find((row) => row.level === level);
}
