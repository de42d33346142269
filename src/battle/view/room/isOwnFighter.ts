import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import type { BattleFighterVo } from '../../sim/data/BattleInitInfo';

export function isOwnFighter({ playerId }: BattleFighterVo): boolean {
  return isSameId(playerId, PlayerModule.ins.vo.id);
}
