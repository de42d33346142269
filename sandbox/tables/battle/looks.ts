import type { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import type { SampleOf } from '#tables/core/Field';

/** What a mode has of its own: its landscape (`bgImg` and `effectURL`), music, limit, conditions. */
export type BattleLook = SampleOf<typeof BattleConfigLO.columns>;

/** Battles between players: the power of the stronger side is no advantage. */
export const DUEL: BattleLook = { isPvp: true, closePowerSuppression: true, music: 'battle_2' };
