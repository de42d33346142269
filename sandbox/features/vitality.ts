import type { VitalityCommands, VitalityRecord } from '#model/vitality/records';
import { VitalityModuleIdx } from '#net/protocol/VitalityModuleIdx';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { refundAttempts } from './mail';

interface Stamina {
  vitalityInfos: VitalityRecord[];
}

/** Stamina: every row of its table is a kind. The records are the new totals. */
export default feature<Stamina, VitalityCommands>({
  module: VitalityModuleIdx.MODULE,
  state: ({ world }) => ({
    vitalityInfos: VitalitySettingLO.getAll().map(({ id, limit }) => ({
      id,
      value: limit,
      preRecoverDate: world.now(),
      dailyRecoverTimes: 0,
      dailyBuyTimes: 0,
    })),
  }),
  newDay({ vitalityInfos }, player) {
    for (const record of vitalityInfos) {
      const { name, costItem, recoveryInterval } = kindOf(record);
      const bought = record.dailyBuyTimes;
      record.dailyBuyTimes = record.dailyRecoverTimes = 0;
      if (recoveryInterval > 0) continue;
      // The new day's points take the place of what is left.
      refundAttempts(player, name, { bought, left: record.value }, () => costItem);
      const granted = player.privilege('DAILY_SINGLE_FREE', record.id);
      record.value = Math.max(record.value - bought, limitOf(record, player) + granted);
    }
  },
  holds: {
    VITALITY: {
      change({ vitalityInfos }, code, amount, player) {
        const record = vitalityInfos.find(({ id }) => id === code);
        if (!record) return null;
        recover(record, player);
        if (record.value + amount < 0) return null;
        record.value += amount;
        return { ...record };
      },
    },
  },
  answers: {
    [VitalityModuleIdx.GET_INFO]: ({ vitalityInfos }, { id }) =>
      vitalityInfos.filter((record) => id.includes(record.id)),
    [VitalityModuleIdx.BUY_VITALITY]({ vitalityInfos }, { id, amount }, player) {
      const record = vitalityInfos.find((each) => each.id === id) ?? refuse(ErrorCode.NOT_FOUND);
      const { costItem, dailyBuyLimit } = kindOf(record);
      if (dailyBuyLimit > 0 && record.dailyBuyTimes + amount > dailyBuyLimit) refuse('每日购买达到上限');
      const costs = costItem ? player.take(costItem, amount) : [];
      recover(record, player);
      record.value += amount;
      record.dailyBuyTimes += amount;
      return { vitalityInfoVo: { ...record }, costs };
    },
  },
});

const kindOf = ({ id }: VitalityRecord) => VitalitySettingLO.get(id) ?? refuse(ErrorCode.NOT_FOUND);

const limitOf = (record: VitalityRecord, player: Player) =>
  kindOf(record).limit + player.privilege('VITALITY_LIMIT', record.id);

/** Adds the points that have come back since the last change, and keeps the time that the next one has run. */
function recover(record: VitalityRecord, player: Player): void {
  const now = player.world.now();
  const limit = limitOf(record, player);
  const step = kindOf(record).recoveryInterval * 1000;
  const points = step > 0 ? Math.floor((now - record.preRecoverDate) / step) : 0;
  record.preRecoverDate = record.value < limit ? record.preRecoverDate + points * step : now;
  record.value = Math.max(record.value, Math.min(limit, record.value + points));
}
