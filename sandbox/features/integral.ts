import { IntegralModuleIdx } from '#net/protocol/IntegralModuleIdx';
import { IntegralConfigLO } from '#tables/item/IntegralConfigLO';
import { feature } from '../game/feature';
import { FUNDS } from '../tables/fund/funds';

type Points = Record<number, number>;

export default feature({
  module: IntegralModuleIdx.MODULE,
  state: () => ({ integerInfo: {} as Points, dailyIncrease: {} as Points, seasonObtain: {} as Points }),
  stages: {
    veteran({ integerInfo }) {
      // Without the points of funds, which are their progress: a fund gives its own.
      const spendable = IntegralConfigLO.getAll().filter(({ id }) => !FUNDS.some((fund) => fund.id === id));
      for (const { id } of spendable) integerInfo[id] = 20_000;
    },
  },
  newDay(state) {
    state.dailyIncrease = {};
  },
  holds: {
    INTEGRAL: {
      change({ integerInfo, seasonObtain }, code, amount) {
        const left = (integerInfo[code] ?? 0) + amount;
        if (left < 0) return null;
        integerInfo[code] = left;
        if (amount > 0) seasonObtain[code] = (seasonObtain[code] ?? 0) + amount;
        return undefined;
      },
    },
  },
});
