import type { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import type { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import type { MartialArtsBondConfigLO } from '#tables/martialArts/MartialArtsBondConfigLO';
import type { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import type { MartialArtsDeployConfigLO } from '#tables/martialArts/MartialArtsDeployConfigLO';
import type { MartialArtsSectDetailConfigLO } from '#tables/martialArts/MartialArtsSectDetailConfigLO';
import type { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import type { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';

export type Row<Table extends { getAll(): readonly unknown[] }> = ReturnType<Table['getAll']>[number];

export type BondRow = Row<typeof MartialArtsBondConfigLO>;
export type CampLevelRow = Row<typeof MartialArtsCampLevelConfigLO>;
export type QualityRow = Row<typeof MartialArtsStarQualityConfigLO>;
export type SectRow = Row<typeof MartialArtsSectDetailConfigLO>;
export type SkillRow = Row<typeof ModuleSkillConfigLO>;
export type SlotRow = Row<typeof MartialArtsDeployConfigLO>;
export type StyleTypeRow = Row<typeof GemstoneStyleTypeConfigLO>;
export type TypeRow = Row<typeof MartialArtsTypeConfigLO>;
