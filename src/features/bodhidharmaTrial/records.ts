import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { DeployLineup, SlotMap } from '#features/martialArts/records';
import type { Bare } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { DharmaModuleIdx as Idx } from '#net/protocol/DharmaModuleIdx';

/** A martial art that the trial lends. */
export interface LentRecord {
  uuid: number;
  baseId: number;
  level: number;
  stage: number;
  star: number;
  /** The moves that it wears, by slot. */
  slot2ZhaoshiId?: Record<number, number>;
}

/** The lent cards, and the slots of the trial's own lineup. */
export interface LentInfo extends DeployLineup {
  maInfoss: Record<number, LentRecord>;
}

export interface DharmaInfo extends LentInfo {
  /** The last wave that was won in this run, or the one behind which a new run begins; 0: the first is next. */
  wave: number;
  /** The best wave ever. */
  historyWave: number;
  dailyMaxWave: number;
  /** The waves whose first victory was rewarded. */
  drawWaveRewards: number[];
  /** How often other martial arts were borrowed today. */
  refreshTimes: number;
}

/** The server's verdict on a wave. */
export interface DharmaVerdict {
  rewardResult: RewardRecord[];
}

type LentCards = LentInfo['maInfoss'];

/** What a new day lends, in a record or by itself. */
export type DharmaDailyReset = (LentCards & { maInfoMap?: LentCards }) | null;

export interface DharmaCommands {
  /** Other martial arts are lent in place of all that were. */
  [Idx.REFRESH](): { maInfoMap: LentCards; costs?: RewardRecord[] };
  /** The server knows which wave is next. */
  [Idx.CHALLENGE](): { battleInitInfo: BattleInitInfo };
  [Idx.DEPLOY](args: { deployParam: { mainSlot2MaId: SlotMap; assistSlot2MaId: SlotMap } }): Bare<number>;
  /** By move, the card that is to wear it. */
  [Idx.ZHAOSHI_USE](args: { zhaoShiId2MaId: Record<number, number> }): Bare<number>;
  [Idx.ZHAOSHI_TAKE_OFF](args: { zhaoShiIds: number[] }): Bare<number>;
  [Idx.DRAW_REWARD](args: { waveIds: number[] }): { rewardResults: RewardRecord[] };
}
