import type { Point } from '#engine/scene/Node';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import type { BattleRoom } from '../base/BattleRoom';
import { isIdleWatched } from '../idle/isIdleWatched';
import { DropContainerPool } from './DropContainerPool';

/** An item that the idle battle gives without showing it. */
const UNSHOWN_ITEM = 10003;
/** Drops land slightly in front of the fallen unit, as its body would hide them. */
const IN_FRONT = 48;

/** Throws rewards from a position in a room. It takes no actor, as that may be reused for another unit meanwhile. */
export class DropWin {
  /** For the idle battle. Only shows the drops if the player can see them. */
  static openUI(room: BattleRoom, place: Point, rewards: readonly RewardRecord[]): void {
    if (!room.active || !isIdleWatched()) return;
    const shown = rewards.filter(({ type, code }) => type !== RewardType.ITEM.name || code !== UNSHOWN_ITEM);
    DropWin.drop(room, place, shown);
  }

  /** Throws all rewards at once. `onDone` is called for each one that has arrived. */
  static drop(room: BattleRoom, place: Point, rewards: readonly RewardRecord[], onDone?: () => void): void {
    for (const reward of rewards) void DropWin.addItem(room, place, reward).then(onDone);
  }

  static async addItem(room: BattleRoom, { x, y }: Point, reward: RewardRecord): Promise<void> {
    const container = DropContainerPool.ins.getDropContainer(room.heroUnitLayer).pos(x, y - IN_FRONT);
    room.sortUnit();
    await container.drop(reward);
    DropContainerPool.ins.recycleDropContainer(container);
  }
}
