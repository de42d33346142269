import { ClientDataModuleIdx } from '#net/protocol/ClientDataModuleIdx';
import { feature } from '../game/feature';

type Values = Record<string, unknown>;

export default feature({
  module: ClientDataModuleIdx.MODULE,
  state: () => ({ clientData: {} as Values, dataForTomorrowClear: {} as Values }),
  newDay(state) {
    state.dataForTomorrowClear = {};
  },
  answers: {
    [ClientDataModuleIdx.SAVE_CLIENT_DATA]({ clientData }, { key, value }) {
      clientData[key] = value;
    },
    [ClientDataModuleIdx.SAVE_DATA_FOR_TOMORROW_CLEAR]({ dataForTomorrowClear }, { key, value }) {
      dataForTomorrowClear[key] = value;
    },
  },
});
