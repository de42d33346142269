import type { BattleLook } from '../battle/looks';

export default { DARK_SINGLE: { music: 'battle_3' } } satisfies Record<string, BattleLook>;
