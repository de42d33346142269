import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { ActivityCharge } from '#features/activity/records';
import type { Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { RichManModuleIdx as Idx } from '#net/protocol/RichManModuleIdx';

/** What the player has done on the board of one activity. */
export interface BoardRecord {
  /** All cells ever walked. */
  stepNum: number;
  /** What lies on each cell: a row of `RichManRewardPoolLO`, or nothing. */
  mapInfo: CellMap;
  /** The steps of the boxes that have been opened. */
  drawn?: Id[];
  /** Rows of `RichManFundConfigLO` whose reward was taken, and whose gift was bought. */
  fundFreeDrawIds?: Id[];
  fundChargeDrawIds?: Id[];
  useFreeNum: number;
  useChargeNum: number;
}

export type CellMap = readonly (number | null)[];

/** Only "FORWARD" moves the figure; what the others yield is among the rewards. */
export type RichManCellType = 'START' | 'NORMAL' | 'BATTLE' | 'DICE' | 'FORWARD';

export interface Landing {
  type: RichManCellType;
  /** For "FORWARD": how many cells farther. */
  content?: string;
}

/** What a throw has brought. */
export interface ThrowResult {
  /** The points of each die. */
  randoms: number[];
  /** What each die came to, and after a "FORWARD" what that came to. */
  contents?: (Landing | null)[];
  /** A new lap has begun, and each brings its map. */
  change?: boolean;
  changeMaps?: CellMap[];
  useFreeNum?: number;
  useChargeNum?: number;
  rewardResults?: RewardRecord[];
}

/** How many dice one throw takes. */
export type DiceAmount = 1 | 10 | 50;

/** A gift that was paid for with money. */
export interface LapGiftCharge extends ActivityCharge {
  businessConfigIds: Id;
}

export interface RichManCommands {
  [Idx.GET_INFO](args: { activityId: Id }): BoardRecord | null;
  [Idx.THROW_DICE](args: { promotionId: Id; amount: DiceAmount }): ThrowResult | null;
  [Idx.BATTLE](args: { promotionId: Id }): { battleInitInfo: BattleInitInfo } | null;
  [Idx.IGNORE](args: { promotionId: Id }): RewardRecord[];
  /** Without a `round` it opens every box that has been reached. */
  [Idx.DRAW](args: { promotionId: Id; round: number | null }): RewardRecord[];
  [Idx.DRAW_FUND](args: { activityId: Id; fundId: Id; free: boolean }): { rewards: RewardRecord[] };
}
