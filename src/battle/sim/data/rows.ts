import type { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import type { HSelectConfigLO } from '#tables/battle/HSelectConfigLO';
import type { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import type { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import type { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import type { SHInitEffectConfigLO } from '#tables/battle/SHInitEffectConfigLO';
import type { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import type { TableRow } from '#tables/core/TableRow';

export type SkillRow = TableRow<typeof HSkillConfigLO>;
export type SkillEffectRow = TableRow<typeof HSkillEffectConfigLO>;
export type SelectChainRow = TableRow<typeof HSelectChainConfigLO>;
export type SelectRow = TableRow<typeof HSelectConfigLO>;
export type BuffRow = TableRow<typeof SHBuffConfigLO>;
export type PassiveRow = TableRow<typeof SHPassiveConfigLO>;
export type InitEffectRow = TableRow<typeof SHInitEffectConfigLO>;
