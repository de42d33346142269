import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { Bare, Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { PetDungeonModuleIdx as Idx } from '#net/protocol/PetDungeonModuleIdx';

/** What a season keeps. */
export interface SeasonInfo {
  /** Server milliseconds. */
  seasonTime: number;
  /** The last level that was passed, 0 before the first. */
  level: number;
  /** The best level ever; achievements go by it. */
  historyLv: number;
  /** The pet that goes along; -1, 0 and nothing mean none. */
  petId: Id | null;
  /** How many days of each level were ever completed. */
  lv2MaxDays: Record<number, number>;
  drawAchieveIds: number[];
  /** To which level each attribute is raised; one that is missing stands at its first. */
  attr2Lv: Record<string, number>;
  /** All that was spent on attributes. */
  attrScore: number;
}

/** What lasts for one run. No run is under way while `curHp` is 0. */
export interface RunInfo {
  curHp: number;
  maxHp: number;
  expLv: number;
  exp: number;
  /** 0 before the first day. */
  days: number;
  /** The events of the day, in their order. */
  lvEventIds: Id[];
  /** The index of the present event. Before the first day it may be -1. */
  eventIndex: number;
  /** The present event is over. */
  finishEvent: boolean;
  /** Whom the pet will fight: the monster of the event, or the boss once the last day is over; 0: nobody. */
  monsterId: number;
  /** The skills of which one can be chosen, before the first day. */
  waitSelectSkillIds: number[];
  /** 0: none yet. */
  wearSkillId: number;
  waitSelectBuffIds: number[];
  /** The buffs in the order in which they came; one may come twice. */
  obtainBuffIds: number[];
  /** What was found. At the end the player keeps some of it. */
  pack: RewardRecord[];
  eventRecords: PastEvent[];
}

export type PetDungeonInfo = SeasonInfo & RunInfo;

/** An event of the run that is over. */
export interface PastEvent {
  eventId: number;
  days: number;
  exp?: number;
  rewards?: RewardRecord[];
  /** The buff that it gave. */
  buffId?: number;
}

/** What the pet meets next. */
export interface MetEvent {
  eventId: Id;
  /** The monster, or the buffs on offer. */
  eventData?: number | number[] | null;
}

export interface Gains {
  addExp?: number;
  /** More experience may bring a choice of buffs. */
  waitSelectBuffIds?: number[] | null;
}

export interface FinishedEvent extends Gains {
  /** These lie in the pack of the run: none is the player's yet. */
  rewards?: RewardRecord[];
  /** The life that the pet has after a healing. */
  eventData?: number | null;
}

export interface Life {
  curHp?: number | null;
  maxHp?: number | null;
}

/** The server's verdict on a battle. */
export type DungeonVerdict = FinishedEvent & Life & { isWin?: boolean };

export interface PetDungeonCommands {
  /** `costs` are written into their models before a handler runs. */
  [Idx.ENTRY](): { curHp: number; waitSelectSkillIds: number[]; costs?: RewardRecord[] };
  [Idx.SELECT_SKILL](args: { index: number }): Bare<number>;
  [Idx.NEXT_DAY](): MetEvent & { days: number; eventIds: Id[] | null };
  /** The next event of the day. */
  [Idx.EXPLORE](): MetEvent;
  [Idx.FINISH_EVENT](args: { paramStr: string }): FinishedEvent;
  [Idx.CHALLENGE](): { battleInitInfo: BattleInitInfo };
  /** Ends the run. The places in its pack, as they were chosen. */
  [Idx.SELECT_PACK_REWARD](args: { packIndexs: number[] }): {
    rewardResults: RewardRecord[];
    loginInfo: Partial<PetDungeonInfo>;
  };
  [Idx.UPGRADE_ATTR](args: { attr: string }): Life & { rewardResults?: RewardRecord[]; costs?: RewardRecord[] };
  [Idx.DRAW_ACHIEVEMENT_REWARD](args: { achievementId: number }): RewardRecord[];
  [Idx.SELECT_BUFF](args: { buffIndex: number }): Gains & Life;
  [Idx.OPEN_BOX](): unknown;
  /** -1 takes the pet out. */
  [Idx.SELECT_PET](args: { petId: Id }): Bare<number>;
  [Idx.GIVE_UP_CUR_EVENT](): unknown;
  [Idx.SAVE_POINT](args: { point: number }): unknown;
  [Idx.SWITCH_SKILL](args: { skillId: number }): Bare<number>;
  [Idx.RESET](): unknown;
  [Idx.GET_MODULE_INFO](): { loginInfo?: Partial<PetDungeonInfo> | null };
}
