import type { QueueRecord, TimeQueueCommands } from '#features/homestead/queues/records';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { TimeQueueModuleIdx as Idx } from '#net/protocol/TimeQueueModuleIdx';
import { TimeQueueBuyConfigLO } from '#tables/home/TimeQueueBuyConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { spendHourglasses } from '../game/hourglasses';
import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { finishAt } from '../homestead/estate';
import { HIRED_MINUTES } from '../tables/home/buildings';
import installation from './installation';

const HELP_MINUTES = 5;

/** The homestead's queues of builders, which are stored in `installation.ts`. */
export default feature<undefined, TimeQueueCommands>({
  module: Idx.MODULE,
  loginData(_none, player) {
    const { queues, rentals } = player.stateOf(installation);
    return { timeQueueInfos: queues, timeQueueBuyTimes: rentals };
  },
  holds: {
    /** Another worker, or more of the time for which he was hired. */
    TIME_QUEUE: {
      change(_none, _code, amount, player) {
        const { queues } = player.stateOf(installation);
        const now = player.world.now();
        let rented = queues.find(({ timeQueueEndTime }) => timeQueueEndTime > 0);
        if (!rented) {
          rented = {
            key: queues.length + 1,
            timeQueueType: 'INSTALLATION',
            endTime: 0,
            content: null,
            timeQueueEndTime: now,
          };
          queues.push(rented);
        }
        rented.timeQueueEndTime = Math.max(now, rented.timeQueueEndTime) + amount * HIRED_MINUTES * MINUTE_MS;
        return { ...rented };
      },
    },
  },
  answers: {
    [Idx.USE_ITEM_TO_SPEED_UP](_none, { key, itemId, num }, player) {
      const queue = busyQueue(player, key);
      const { costs, minutes } = spendHourglasses(player, itemId, num, queue.endTime);
      return { endTime: hurry(player, queue, minutes), costs };
    },
    [Idx.USE_GOLD_TO_SPEED_UP](_none, { key, amount }, player) {
      const queue = busyQueue(player, key);
      const costs = player.take('0_1_1', amount);
      return { endTime: hurry(player, queue, amount), costs };
    },
    [Idx.CANCEL_TIME_QUEUE](_none, { key }, player) {
      Object.assign(busyQueue(player, key), { endTime: 0, content: null });
    },
    [Idx.REQUEST_HELP](_none, { key }, player) {
      busyQueue(player, key).requestHelp = true;
    },
    [Idx.HELP_OTHER_SEED_UP](_none, { key }, player) {
      hurry(player, busyQueue(player, key), HELP_MINUTES);
    },
    [Idx.BUY_TIME_QUEUE](_none, { type }, player) {
      const { rentals } = player.stateOf(installation);
      const bought = rentals[type] ?? 0;
      const steps = TimeQueueBuyConfigLO.getMulti(['type'], [type]);
      const step = steps.find(({ times }) => times > bought) ?? steps.at(-1) ?? refuse(ErrorCode.NOT_FOUND);
      const costs = player.take(step.cost);
      rentals[type] = bought + 1;
      return { costs, rewards: player.give({ type: 'TIME_QUEUE', code: 0, amount: 1 }) };
    },
  },
});

function busyQueue(player: Player, key: Id): QueueRecord {
  const queue = player.stateOf(installation).queues.find((each) => isSameId(each.key, key));
  return queue?.content ? queue : refuse('没有正在进行的营造');
}

/** The job of the queue ends earlier, perhaps at once. */
function hurry(player: Player, queue: QueueRecord, minutes: number): number {
  const endTime = Math.max(player.world.now(), queue.endTime - minutes * MINUTE_MS);
  queue.endTime = endTime;
  finishAt(player.stateOf(installation), player, endTime);
  return endTime;
}
