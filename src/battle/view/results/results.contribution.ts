import { BattleType } from '../../sim/data/BattleType';
import { BattleResultRegistry } from './BattleResultRegistry';
import { CommonResultConfig } from './CommonResultConfig';

export function register(): void {
  const { ESCORT, CAVERN, EVIL_VALLEY } = BattleType;
  for (const { name } of [ESCORT, CAVERN, EVIL_VALLEY]) {
    BattleResultRegistry.ins.register(name, new CommonResultConfig());
  }
}
