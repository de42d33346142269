import type { BoxAmount, ItemAmount, ItemCommands, ItemRecord, SynthesisAmount } from '#model/bag/records';
import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { SynthesisConfigLO } from '#tables/item/SynthesisConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, type CostAndReward, merged } from '../game/records';

interface Bag {
  itemVos: ItemRecord[];
  /** Kinds ever owned. */
  itemHistory: number[];
}

/** How many kinds of chests are opened all at once, and how many of each. */
const MOST_KINDS = 10;
const MOST_OF_A_KIND = 100;
/** What one piece brings when it is sold. */
const PRICE = 100;
const HOARDED_STACKS = 500;
/** The ids of stacks are above the number of every kind, so that nobody takes one for the other. */
const STACK_IDS_FROM = 100_000_000;

/** What a veteran finds in the bag: something of every kind, by the kind's number. */
const VETERAN_ITEMS: Readonly<Record<number, number>> = {
  1302: 3,
  1304: 12,
  1301: 25,
  1303: 5,
  1305: 2,
  1002: 8,
  1003: 1,
  1102: 140,
  1103: 36,
  1104: 12_800,
  1401: 10,
  1402: 2,
  1501: 6,
  1701: 15,
  1702: 3,
  1901: 1,
  1201: 95,
  1211: 64,
  1212: 12,
  1213: 7,
  1601: 1,
  1602: 1,
  1603: 4,
};

function addStack({ itemVos }: Bag, baseId: number, amount: number, owner: string): ItemRecord {
  const id = STACK_IDS_FROM + itemVos.length;
  const item: ItemRecord = { id, baseId, amount, content: null, owner, timeLine: -1 };
  itemVos.push(item);
  return item;
}

/** The bag holds a stack of each kind. The client reads totals, not differences. */
const item = feature<Bag, ItemCommands>({
  module: ItemModuleIdx.MODULE,
  state: () => ({ itemVos: [], itemHistory: [] }),
  stages: {
    veteran(_bag, player) {
      player.give(
        Object.entries(VETERAN_ITEMS).map(([code, amount]) => ({ type: 'ITEM', code: Number(code), amount })),
      );
    },
    /** Every kind of item, and further stacks of them up to 500. */
    hoarder(bag, player) {
      const kinds = ItemConfigLO.getAll().map(({ id }) => id);
      player.give(kinds.map((code) => ({ type: 'ITEM', code, amount: 1 })));
      for (let count = bag.itemVos.length; count < HOARDED_STACKS; count++) {
        addStack(bag, kinds[count % kinds.length] ?? 0, 99, player.id);
      }
    },
  },
  loginData: ({ itemVos, itemHistory }) => ({ itemVos: itemVos.filter(({ amount }) => amount > 0), itemHistory }),
  holds: {
    ITEM: {
      change(bag, baseId, amount, player) {
        let item = bag.itemVos.find((each) => each.baseId === baseId);
        if ((item?.amount ?? 0) + amount < 0) return null;
        if (!item) {
          item = addStack(bag, baseId, 0, player.id);
          bag.itemHistory.push(baseId);
        }
        item.amount += amount;
        return { ...item };
      },
    },
  },
  answers: {
    [ItemModuleIdx.COMMAND_GET_ITEMS]: (bag) => bag.itemVos,
    [ItemModuleIdx.COMMAND_SELL_ITEM]: (_bag, { baseId, amount }, player) => sell([{ baseId, amount }], player),
    [ItemModuleIdx.COMMAND_SELL_ITEMS](bag, { itemIds }, player) {
      const sold = bag.itemVos.filter((item) => itemIds.includes(item.id) && item.amount > 0);
      return sold.length > 0 ? sell(sold, player) : refuse(ErrorCode.NOT_FOUND);
    },
    [ItemModuleIdx.COMMAND_RESOLVE]: (_bag, { resolveParams }, player) => sell(resolveParams, player),
    [ItemModuleIdx.OPEN_BOX]: (_bag, { itemId, amount }, player) => open([{ itemId, num: amount }], player),
    [ItemModuleIdx.ON_KEY_OPEN_BOX](_bag, { params }, player) {
      const chests = params.slice(0, MOST_KINDS);
      return open(
        chests.map(({ itemId, num }) => ({ itemId, num: Math.min(num, MOST_OF_A_KIND) })),
        player,
      );
    },
    [ItemModuleIdx.CHOICE_BOX_REWARD](_bag, { itemId, choice }, player) {
      const counts = Object.entries(choice);
      const rewards = counts.flatMap(([row, count]) => amountsOf(BoxRewardConfigLO.get(row)?.reward, count));
      const total = counts.reduce((sum, [, count]) => sum + count, 0);
      const result = player.trade([{ type: 'ITEM', code: kindOf(player, itemId), amount: total }], rewards);
      player.tell('OPEN_BOX', total);
      return result;
    },
    [ItemModuleIdx.COMMON_ITEM_SYNTHESIS]: (_bag, { id, amount }, player) =>
      compose([{ synthesisId: id, num: amount }], player),
    [ItemModuleIdx.ON_KEY_SYNTHESIS]: (_bag, { params }, player) => compose(params, player),
  },
});

export default item;

/** The kind that lies in a stack. */
export function kindOf(player: Player, itemId: number): number {
  return (player.stateOf(item).itemVos.find(({ id }) => id === itemId) ?? refuse(ErrorCode.NOT_FOUND)).baseId;
}

export function amountOf(player: Player, baseId: number): number {
  return player.stateOf(item).itemVos.find((each) => each.baseId === baseId)?.amount ?? 0;
}

/** Gives items without a price, until the player owns this many again. */
export function fillUp(player: Player, baseId: number, upTo: number): void {
  const owned = amountOf(player, baseId);
  if (owned >= upTo) return;
  const given = player.give(`2_${baseId}_${upTo - owned}`);
  player.push(ItemModuleIdx.MODULE, ItemModuleIdx.PUSH_COST_ITEMS, given);
}

function sell(items: readonly ItemAmount[], player: Player): CostAndReward {
  const pieces = items.reduce((sum, item) => sum + item.amount, 0);
  const costs = items.map(({ baseId, amount }) => ({ type: 'ITEM', code: baseId, amount }));
  return player.trade(costs, `0_0_${pieces * PRICE}`);
}

/** Letters, maps, manuals and dishes count as chests, too: they are used in the same way. */
const isChest = (baseId: number) => ItemConfigLO.get(baseId)?.useContent.startsWith('BOX_') ?? false;

/** Each chest holds one of the things that its row names. */
function open(chests: readonly BoxAmount[], player: Player): CostAndReward {
  const costs = chests.map(({ itemId, num }) => ({ type: 'ITEM', code: kindOf(player, itemId), amount: num }));
  const found = costs.flatMap(({ code, amount }) => {
    const content = ItemConfigLO.get(code)?.useContent ?? '';
    const rewards = amountsOf(BoxRewardConfigLO.getMultiOne(['itemContent'], [content])?.rewards);
    if (rewards.length === 0) refuse(ErrorCode.NOT_FOUND);
    return Array.from({ length: amount }, () => rewards[Math.floor(Math.random() * rewards.length)]);
  });
  const result = player.trade(costs, merged(found));
  for (const { code, amount } of costs) if (isChest(code)) player.tell('OPEN_BOX', amount);
  return result;
}

function compose(works: readonly SynthesisAmount[], player: Player): CostAndReward {
  const rows = works.map(({ synthesisId, num }) => ({
    num,
    row: SynthesisConfigLO.get(synthesisId) ?? refuse(ErrorCode.NOT_FOUND),
  }));
  return player.trade(
    rows.flatMap(({ row, num }) => amountsOf(row.costItems, num)),
    rows.flatMap(({ row, num }) => amountsOf(row.previewReward, num)),
  );
}
