import type { Point } from '#engine/scene/Node';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import type { BattleRoom } from '../base/BattleRoom';
import { isIdleWatched } from '../idle/isIdleWatched';
import { DropContainerPool } from './DropContainerPool';

/** The idle battle yields this item without showing it. */
const UNSHOWN_ITEM = 10003;
/** Drops come down a little nearer than the one who fell, whose body would hide them. */
const IN_FRONT = 48;

/** Throws rewards out of a place in a room. Give it the place, not the actor: that may be somebody else by then. */
export class DropWin {
  /** For the idle battle: only while the player is looking at it. */
  static openUI(room: BattleRoom, place: Point, rewards: readonly RewardRecord[]): void {
    if (!room.active || !isIdleWatched()) return;
    const shown = rewards.filter(({ type, code }) => type !== RewardType.ITEM.name || code !== UNSHOWN_ITEM);
    DropWin.drop(room, place, shown);
  }

  /** All at once. `onDone` is called for each when it has arrived. */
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
