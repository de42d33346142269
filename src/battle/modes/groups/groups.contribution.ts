import { BattleType } from '../../sim/data/BattleType';
import { BattleRoomMgr } from '../../view/room/BattleRoomMgr';
import { NvNBattleScene } from './NvNBattleScene';

export function register(): void {
  for (const { name } of [BattleType.EVIL_VALLEY, BattleType.TEAM_DUNGEON]) {
    BattleRoomMgr.ins.registerRoom(name, NvNBattleScene);
  }
}
