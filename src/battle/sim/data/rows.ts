import type { HSelectChainConfigLO } from '#tables/HSelectChainConfigLO';
import type { HSelectConfigLO } from '#tables/HSelectConfigLO';
import type { HSkillConfigLO } from '#tables/HSkillConfigLO';
import type { HSkillEffectConfigLO } from '#tables/HSkillEffectConfigLO';
import type { SHBuffConfigLO } from '#tables/SHBuffConfigLO';
import type { SHInitEffectConfigLO } from '#tables/SHInitEffectConfigLO';
import type { SHPassiveConfigLO } from '#tables/SHPassiveConfigLO';

type RowOf<Table extends { get(id: string): unknown }> = NonNullable<ReturnType<Table['get']>>;

export type SkillRow = RowOf<typeof HSkillConfigLO>;
export type SkillEffectRow = RowOf<typeof HSkillEffectConfigLO>;
export type SelectChainRow = RowOf<typeof HSelectChainConfigLO>;
export type SelectRow = RowOf<typeof HSelectConfigLO>;
export type BuffRow = RowOf<typeof SHBuffConfigLO>;
export type PassiveRow = RowOf<typeof SHPassiveConfigLO>;
export type InitEffectRow = RowOf<typeof SHInitEffectConfigLO>;
