import type { BattleInitInfo } from '../data/BattleInitInfo';
import type { BattleRecord } from '../data/BattleRecords';
import type { SHBattleScene } from './SHBattleScene';

export class BattleStatistics {
  init(_scene: SHBattleScene, _info: BattleInitInfo): void {}

  addReport(_record: BattleRecord): void {}
}
