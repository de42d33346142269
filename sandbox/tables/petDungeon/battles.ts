import type { BattleLook } from '../battle/looks';

export default { PET_DUNGEON: { bgImg: 'damo', effectURL: 'fx_tianqi_damo', music: 'battle_3' } } satisfies Record<
  string,
  BattleLook
>;
