import type { Order } from '#features/payment/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { PlantModuleIdx as Idx } from '#net/protocol/PlantModuleIdx';

/** One soil; one that was never sown has no record. */
export interface PlantFarmlandInfo {
  index: number;
  /** The kind of seed that grows there; 0 for none. */
  seed: number;
  ripeTime?: number;
  /** Server milliseconds. */
  nextRipeTime: number;
  totalTimes?: number;
  /** From 1 on it is ripe. */
  produceTimes: number;
  obtainTimes?: number;
}

/** A visitor who asks for fruits. */
export interface PlantOrderInfo {
  orderId: Id;
  /** Row of `PlantOrderQualityConfigLO`. */
  quality: number;
  /** Two at most are shown. */
  costItem: RewardRecord[];
  rewards: RewardRecord[];
  /** The visitor has got what he asked for. Until then it may be absent. */
  finish?: boolean;
}

export interface PlantLoginInfo {
  /** Fruits by the seed that bears them. */
  fruitMap?: Record<number, number>;
  farmlandInfoList?: PlantFarmlandInfo[];
  orderInfoList?: PlantOrderInfo[];
  /** End of the bought privilege. */
  privilegeTime?: number;
}

interface SpedUpCrop {
  plantFarmlandInfoVo: PlantFarmlandInfo;
  costs: RewardRecord[];
}

export interface PlantCommands {
  [Idx.SOW](args: { farmlandIndex2Seed: Record<number, number> }): {
    plantFarmlandInfos: PlantFarmlandInfo[];
    costs: RewardRecord[];
  };
  [Idx.HARVEST](args: { farmlandIndexs: number[] }): { rewardResults: RewardRecord[] };
  [Idx.REFRESH_ORDER](): PlantOrderInfo[] | null;
  [Idx.GET_ORDER_INFO](): PlantOrderInfo[] | null;
  [Idx.COMMIT_ORDER](args: { orderId: Id }): { rewardResults: RewardRecord[]; costs: RewardRecord[] };
  [Idx.ORDER_PRIVILEGE](): Order;
  [Idx.DECOMPOSITION](args: { fruit2Amount: Record<number, number> }): {
    rewards: RewardRecord[];
    costs: RewardRecord[];
  };
  [Idx.SPEED_UP](args: { index: number; itemBaseId: number; num: number }): SpedUpCrop;
  [Idx.USE_GOLD_TO_SPEED_UP](args: { index: number; amount: number }): SpedUpCrop;
}
