import { GmModuleIdx } from '#net/protocol/GmModuleIdx';
import { bare, feature } from '../game/feature';

const nothing = () => null;

/** The game master's commands that can mean something on a stage; the others are refused. */
export default feature({
  module: GmModuleIdx.MODULE,
  answers: {
    [GmModuleIdx.GM_REWARD]: (_state, { rewardType, code, amount }, player) =>
      player.give([{ type: rewardType, code, amount }]),
    [GmModuleIdx.GM_COST]: (_state, { costType, code, amount }, player) =>
      player.take([{ type: costType, code, amount }]),
    [GmModuleIdx.RELOAD_EXCEL]: () => '',
    [GmModuleIdx.JUMP_VERIFY]: nothing,
    [GmModuleIdx.FINISH_CHARGE]: nothing,
    [GmModuleIdx.JUMP_HANG_LEVEL]: () => bare(0),
    [GmModuleIdx.VIEW_PRODUCE_RECORD]: () => ({}),
  },
});
