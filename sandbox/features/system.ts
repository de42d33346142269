import type { SystemCommands } from '#model/system/records';
import { SystemModuleIdx as Idx } from '#net/protocol/SystemModuleIdx';
import { bare, feature } from '../game/feature';

/**
 * How far the client's clock runs behind the world's, as on a real line, where the time is old when it arrives. So when
 * something begins, the client's clock may still say that it doesn't.
 */
const BEHIND_MS = 50;

export default feature<undefined, SystemCommands>({
  module: Idx.MODULE,
  loginData: (_state, player) => ({ systemTime: player.world.now() - BEHIND_MS, systemOpen: player.serverOpenedAt }),
  newDay: (_state, player) => player.push(Idx.MODULE, Idx.PUSH_ZERO_HOUR, player.world.now()),
  fiveOClock: (_state, player) => player.push(Idx.MODULE, Idx.PUSH_FIVE_HOUR, player.world.now()),
  answers: {
    [Idx.GET_SYSTEM_TIME]: (_state, _args, player) => bare(player.world.now() - BEHIND_MS),
    [Idx.MD5_DESCRIPTION]: () => bare(''),
  },
});
