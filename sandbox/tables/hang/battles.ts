import type { BattleLook } from '../battle/looks';

export default { HANG: { autoAttackId: 'HANG_AUTO_NEXT' } } satisfies Record<string, BattleLook>;
