import type { HSelectChainConfigLO } from '#tables/battle/HSelectChainConfigLO';
import type { HSelectConfigLO } from '#tables/battle/HSelectConfigLO';
import type { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import type { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import type { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import type { SHInitEffectConfigLO } from '#tables/battle/SHInitEffectConfigLO';
import type { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';

type RowOf<Table extends { get(id: string): unknown }> = NonNullable<ReturnType<Table['get']>>;

export type SkillRow = RowOf<typeof HSkillConfigLO>;
export type SkillEffectRow = RowOf<typeof HSkillEffectConfigLO>;
export type SelectChainRow = RowOf<typeof HSelectChainConfigLO>;
export type SelectRow = RowOf<typeof HSelectConfigLO>;
export type BuffRow = RowOf<typeof SHBuffConfigLO>;
export type PassiveRow = RowOf<typeof SHPassiveConfigLO>;
export type InitEffectRow = RowOf<typeof SHInitEffectConfigLO>;
