import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { bare, feature } from '../game/feature';

export default feature({
  module: SystemModuleIdx.MODULE,
  loginData: (_state, player) => ({ systemTime: Date.now(), systemOpen: player.serverOpenedAt }),
  answers: {
    [SystemModuleIdx.GET_SYSTEM_TIME]: () => bare(Date.now()),
    [SystemModuleIdx.MD5_DESCRIPTION]: () => bare(''),
  },
});
