import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';

interface ItemRecord {
  id: number;
  baseId: number;
  amount: number;
  content: unknown;
  owner: string;
  timeLine: number;
}

interface Bag {
  itemVos: ItemRecord[];
  /** Kinds ever owned. */
  itemHistory: number[];
}

/** What one piece brings when it is sold. */
const PRICE = 100;

/** A stack of each kind, whose id is the kind's own number. The client reads totals, not differences. */
export default feature<Bag>({
  module: ItemModuleIdx.MODULE,
  state: () => ({ itemVos: [], itemHistory: [] }),
  holds: {
    ITEM: {
      change(bag, baseId, amount, player) {
        let item = bag.itemVos.find((each) => each.baseId === baseId);
        if ((item?.amount ?? 0) + amount < 0) return null;
        if (!item) {
          item = { id: baseId, baseId, amount: 0, content: null, owner: player.id, timeLine: -1 };
          bag.itemVos.push(item);
          bag.itemHistory.push(baseId);
        }
        item.amount += amount;
        return { ...item };
      },
    },
  },
  answers: {
    [ItemModuleIdx.COMMAND_GET_ITEMS]: (bag) => bag.itemVos,
    [ItemModuleIdx.COMMAND_SELL_ITEM]: (_bag, { baseId, amount }, player) =>
      player.trade([{ type: 'ITEM', code: baseId, amount }], `0_0_${amount * PRICE}`),
    [ItemModuleIdx.COMMAND_SELL_ITEMS](bag, { itemIds }: { itemIds: number[] }, player) {
      const sold = bag.itemVos.filter((item) => itemIds.includes(item.id) && item.amount > 0);
      if (sold.length === 0) refuse(ErrorCode.NOT_FOUND);
      const pieces = sold.reduce((sum, item) => sum + item.amount, 0);
      const costs = sold.map((item) => ({ type: 'ITEM', code: item.baseId, amount: item.amount }));
      return player.trade(costs, `0_0_${pieces * PRICE}`);
    },
  },
});
