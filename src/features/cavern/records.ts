import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { CavernModuleIdx as Idx } from '#net/protocol/CavernModuleIdx';
import type { CavernEventType } from './CavernEventType';
import type { Cell } from './path/Cell';

/** What the player sees of a cell, and may do with it. */
export enum CavernCellState {
  EXPLORE = 'EXPLORE',
  /** The cell can be explored. */
  UNEXPLORE = 'UNEXPLORE',
  /** Under fog. The table and the server spell it so. */
  FROG = 'FROG',
  /** Barred until the monster beside it is beaten. */
  LOCK = 'LOCK',
}

/** By cell: "3_5" is column 3, row 5. */
export type CellStates = Record<string, CavernCellState>;

/** What a cell holds. */
export interface CavernEventRecord {
  cell: Cell;
  eventId: number;
  finish: boolean;
  content?: {
    /** Relics to choose from. */
    buffIds?: number[];
    /** The monster's row. */
    configId?: number;
    fighterMirror?: { modelInfo?: { name?: string; fight?: number; roleId?: number; modelId?: number } };
  };
}

/** The login data. */
export interface CavernInfo {
  /** Absent until the player has entered for the first time. */
  point?: Cell;
  cellEvents?: CavernEventRecord[];
  cellStatus?: CellStates;
  /** The blessing. */
  buffId?: number | null;
}

export interface CavernChoiceReply {
  changeCells?: CellStates;
  /** Without one the player has no blessing any more. */
  buffId?: number | null;
  finish: boolean;
  rewards?: RewardRecord[];
  /** For a monster: its battle. */
  room?: { battleInitInfo: BattleInitInfo };
}

/** What the server makes of a battle. */
export interface CavernVerdict {
  finish?: boolean;
  changeCells?: CellStates;
  rewardResults?: RewardRecord[];
}

export interface CavernCommands {
  [Idx.GET_INFO](): CavernInfo;
  [Idx.ENTER_GAME](): { point: Cell };
  [Idx.MOVE](args: { points: string[]; targetPoint: Cell | null }): { cellsStatus: CellStates; costs: RewardRecord[] };
  [Idx.CHOICE](args: { point: Cell; param: string }): CavernChoiceReply;
  [Idx.ENTER_NEXT](args: { targetPoint: Cell }): { point: Cell };
  [Idx.DRAW_ADVERTISEMENT](): RewardRecord[];
}

/** The choice of a relic, as the `param` of the request. */
export interface BlessingChoice {
  index: number;
  type: CavernEventType.BLESS;
}
