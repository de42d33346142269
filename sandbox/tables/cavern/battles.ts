import type { BattleLook } from '../battle/looks';

export default { CAVERN: { bgImg: 'jianzhong', effectURL: 'fx_tianqi_jianzhong', music: 'battle_3' } } satisfies Record<
  string,
  BattleLook
>;
