import type { Id } from '#framework/requests/Commands';
import type { CorpsFlag } from '#model/guild/CorpsFlagBaseCell';
import type { RankingModuleIdx as Idx } from '#net/protocol/RankingModuleIdx';

/** Splits one ranking into several, by level, difficulty or card. 0 and the empty text are none. */
export type SubKey = number | string | null | undefined;

/** A robot has a negative id, and comes without a name. */
export interface RankedPlayer {
  id: Id;
  name: string;
  icon: number;
  iconOutLine: number;
  roleId: number;
  title?: number | null;
  /** Their realm. */
  boundary?: number | null;
  level?: number;
  /** Fight power. */
  score?: number;
}

export interface RankEntry {
  _cls_?: string;
  id?: Id;
  /** 1 is the first; 0 or less is not ranked. */
  rank: number;
  value: number;
  playerVo?: RankedPlayer;
  /** The chief, in some rankings of guilds. */
  leaderInfo?: RankedPlayer;
  /** What it means is up to the ranking. */
  addition?: number | null;
  addTime?: number;
}

export const CORPS_LIST_ENTRY = 'corps.model.CorpsSimpleRes';

export interface CorpsRankEntry extends RankEntry, CorpsFlag {
  corpsId: Id;
  name: string;
}

/** A guild in the guilds' own list, which is ordered by power. */
export interface CorpsListEntry extends CorpsFlag {
  _cls_: typeof CORPS_LIST_ENTRY;
  id: Id;
  name: string;
  fight: number;
}

export interface RankPage {
  type: string;
  /** How many entries the whole ranking has. */
  maxSize: number;
  list?: RankEntry[] | null;
  /** The own entry, or that of the own guild. */
  askerRankInfo?: RankEntry | null;
  /** The same in the king battle's ranking. */
  askerInfo?: RankEntry | null;
}

/** The leaders under one sub key. */
export interface RankTop {
  otherParam: string;
  topItems?: RankEntry[] | null;
}

export interface RankingCommands {
  [Idx.COMMAND_RANK_LIST](args: { type: string; otherParam: SubKey; page: number }): RankPage;
  [Idx.COMMAND_RANK](args: { type: string; otherParam: SubKey }): number;
  [Idx.COMMAND_RANK_FROM_TO](args: {
    rankingType: string;
    otherParam: SubKey;
    start: number;
    end: number;
  }): RankEntry[];
  [Idx.GET_RANK_TOP_INFO](args: { type: string; size: number }): RankTop[];
}
