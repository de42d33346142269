import type { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import type { MartialArtsBondConfigLO } from '#tables/martialArts/MartialArtsBondConfigLO';
import type { MartialArtsCampLevelConfigLO } from '#tables/martialArts/MartialArtsCampLevelConfigLO';
import type { MartialArtsDeployConfigLO } from '#tables/martialArts/MartialArtsDeployConfigLO';
import type { MartialArtsSectDetailConfigLO } from '#tables/martialArts/MartialArtsSectDetailConfigLO';
import type { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import type { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';

export type BondRow = TableRow<typeof MartialArtsBondConfigLO>;
export type CampLevelRow = TableRow<typeof MartialArtsCampLevelConfigLO>;
export type QualityRow = TableRow<typeof MartialArtsStarQualityConfigLO>;
export type SectRow = TableRow<typeof MartialArtsSectDetailConfigLO>;
export type SkillRow = TableRow<typeof ModuleSkillConfigLO>;
export type SlotRow = TableRow<typeof MartialArtsDeployConfigLO>;
export type StyleTypeRow = TableRow<typeof GemstoneStyleTypeConfigLO>;
export type TypeRow = TableRow<typeof MartialArtsTypeConfigLO>;
