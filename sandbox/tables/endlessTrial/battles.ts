import type { BattleLook } from '../battle/looks';

export default { ENDLESS: { autoAttackId: 'ENDLESS_AUTO', music: 'battle_3' } } satisfies Record<string, BattleLook>;
