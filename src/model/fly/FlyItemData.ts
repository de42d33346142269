import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { RewardModel } from '../reward/RewardModel';
import type { RewardRecord } from '../reward/RewardRecord';
import { FlyRewardTag, type FlyTarget, FlyTargetType } from './flyTypes';

const MOST_COINS = 6;
const BY_TAG: Record<string, FlyTarget> = {
  [FlyRewardTag.__DARKSINGLE_FLY_REWARD_TAG]: FlyTargetType.DARK_SINGLE_PROGRESS,
  [FlyRewardTag.__DARKSINGLE_FLY_REWARD_BACKPACK_TAG]: FlyTargetType.DARK_SINGLE_BACKPACK,
  [FlyRewardTag.__INSTALLATION_FLY_REWARD_TAG]: FlyTargetType.INSTALLATION,
  [FlyRewardTag.__PET_DUNGEON_FLY_REWARD_TAG]: FlyTargetType.PET_DUNGEON_REWATD,
};

/** The place on the screen where a reward is kept: by its tag if it has one, else by its currency. */
export function getTargetType({ meta, type, code = 0 }: RewardRecord): FlyTarget {
  const tagged = typeof meta === 'string' && Object.hasOwn(BY_TAG, meta) ? BY_TAG[meta] : undefined;
  if (tagged) return tagged;
  if (type !== 'CURRENCY') return FlyTargetType.DEFAULT;
  if (code === 0) return FlyTargetType.CURRENCY_1;
  return code === 4 || code === 2 ? FlyTargetType.CURRENCY_2 : FlyTargetType.DEFAULT;
}

/** One flying reward. Its places are measured from the middle of the container. */
export class FlyItemData {
  iconSize: [w: number, h: number] = [60, 60];
  readonly type: FlyTarget;
  readonly isCurrency: boolean;
  /** Name of the reward's picture. */
  readonly icon: string;
  readonly startX: number;
  readonly startY: number;
  readonly endX: number;
  readonly endY: number;

  constructor(
    readonly reward: RewardRecord,
    start: Point,
    end: Point,
  ) {
    this.type = getTargetType(reward);
    this.isCurrency = reward.type === 'CURRENCY';
    const size = this.isCurrency ? 40 : 120;
    const parser = RewardModel.ins.getClientParser(reward, false);
    this.icon = parser?.getShowImg(size, size) ?? '';
    if (parser) App.pool.recover(parser);
    [this.startX, this.startY] = [start.x, start.y];
    [this.endX, this.endY] = [end.x, end.y];
  }

  /** How many icons fly. Coins have several. */
  get num(): number {
    return this.isCurrency ? Math.min(this.reward.amount, MOST_COINS) : 1;
  }
}
