import { ClientDataModuleIdx } from '#net/protocol/ClientDataModuleIdx';
import { feature } from '../game/feature';
import type { Player } from '../game/Player';

type Values = Record<string, unknown>;

const clientData = feature({
  module: ClientDataModuleIdx.MODULE,
  state: () => ({ clientData: {} as Values, dataForTomorrowClear: {} as Values }),
  stages: {
    /** After `veteran`: the first login of the day, with the windows that greet the player. */
    morning(state) {
      state.dataForTomorrowClear = {};
    },
  },
  newDay(state) {
    state.dataForTomorrowClear = {};
  },
  answers: {
    [ClientDataModuleIdx.SAVE_CLIENT_DATA](state, { key, value }) {
      state.clientData[key] = value;
    },
    [ClientDataModuleIdx.SAVE_DATA_FOR_TOMORROW_CLEAR]({ dataForTomorrowClear }, { key, value }) {
      dataForTomorrowClear[key] = value;
    },
  },
});
export default clientData;

/** For the stage `veteran`: the window that keeps this day value has greeted the player already. */
export function markGreeted(player: Player, key: string): void {
  player.stateOf(clientData).dataForTomorrowClear[key] = true;
}
