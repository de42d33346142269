import type { SystemCommands } from '#model/system/records';
import { SystemModuleIdx as Idx } from '#net/protocol/SystemModuleIdx';
import { bare, feature } from '../game/feature';

export default feature<undefined, SystemCommands>({
  module: Idx.MODULE,
  loginData: (_state, player) => ({ systemTime: player.world.now(), systemOpen: player.serverOpenedAt }),
  newDay: (_state, player) => player.push(Idx.MODULE, Idx.PUSH_ZERO_HOUR, player.world.now()),
  fiveOClock: (_state, player) => player.push(Idx.MODULE, Idx.PUSH_FIVE_HOUR, player.world.now()),
  answers: {
    [Idx.GET_SYSTEM_TIME]: (_state, _args, player) => bare(player.world.now()),
    [Idx.MD5_DESCRIPTION]: () => bare(''),
  },
});
