import type { VitalityCommands, VitalityRecord } from '#model/vitality/records';
import { VitalityModuleIdx } from '#net/protocol/VitalityModuleIdx';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';

const KINDS = [1, 2, 3];
const BOUGHT_AT_ONCE = 10;

/** Stamina. The records are the new totals. */
export default feature<{ vitalityInfos: VitalityRecord[] }, VitalityCommands>({
  module: VitalityModuleIdx.MODULE,
  state: ({ world }) => ({
    vitalityInfos: KINDS.map((id) => ({
      id,
      value: 50,
      preRecoverDate: world.now(),
      dailyRecoverTimes: 0,
      dailyBuyTimes: 0,
    })),
  }),
  newDay({ vitalityInfos }) {
    for (const record of vitalityInfos) record.dailyBuyTimes = record.dailyRecoverTimes = 0;
  },
  holds: {
    VITALITY: {
      change({ vitalityInfos }, code, amount) {
        const record = vitalityInfos.find(({ id }) => id === code);
        if (!record || record.value + amount < 0) return null;
        record.value += amount;
        return { ...record };
      },
    },
  },
  answers: {
    [VitalityModuleIdx.GET_INFO]: ({ vitalityInfos }, { id }) =>
      vitalityInfos.filter((record) => id.includes(record.id)),
    [VitalityModuleIdx.BUY_VITALITY]({ vitalityInfos }, { id, amount }) {
      const record = vitalityInfos.find((each) => each.id === id) ?? refuse(ErrorCode.NOT_FOUND);
      record.value += BOUGHT_AT_ONCE * amount;
      record.dailyBuyTimes += amount;
      return { vitalityInfoVo: { ...record } };
    },
  },
});
