import { ObjectUtil } from '#framework/core/ObjectUtil';

/**
 * Expiry of owned dress items by id: -1 for ever, a server time in milliseconds, or 0 for an item that isn't owned.
 */
export type Expiries = Record<number, number>;

/** The player's own record, as the server sends it. */
export interface PlayerRecord {
  /** A decimal text when it has more digits than a number holds. */
  id: number | string;
  shortId: number;
  name: string;
  level: number;
  exp: number;
  fight: number;
  topFight: number;
  block: boolean;
  job: number;
  /** The figure shown, a row of `PlayerRoleConfigLO`. */
  role: number;
  sex: string;
  vip: number;
  visitor: boolean;
  /** Ids of what the player wears, from here to `title`. */
  icon: number;
  iconOutLine: number;
  chatBubble: number;
  title: number | null;
  charmValue: number;
  /** Level of each suit, by its id. */
  suits: Record<number, number>;
  icons: Expiries;
  iconsOutLines: Expiries;
  titles: Expiries;
  chatBubbles: Expiries;
}

export interface PlayerLoginInfo {
  playerVo: PlayerRecord;
  hadRoles: number[];
  /** 0: the next renaming is free. */
  renameNum: number;
  /** How often each reward of the mini-game platform was drawn, by its key. */
  smallRoutineRewardInfos: Record<string, number>;
}

const EMPTY: PlayerRecord = {
  id: 0,
  shortId: 0,
  name: '',
  level: 1,
  exp: 0,
  fight: 0,
  topFight: 0,
  block: false,
  job: 0,
  role: 0,
  sex: '',
  vip: 0,
  visitor: false,
  icon: 0,
  iconOutLine: 0,
  chatBubble: 0,
  title: null,
  charmValue: 0,
  suits: {},
  icons: {},
  iconsOutLines: {},
  titles: {},
  chatBubbles: {},
};

/** The login information as it is sent: fields that are empty or 0 may be missing. */
type SentLoginInfo = Partial<Omit<PlayerLoginInfo, 'playerVo'>> & { playerVo?: Partial<PlayerRecord> };

/** Fills in the missing fields. The given objects themselves are kept and changed later. */
export function completeLoginInfo(info?: SentLoginInfo): PlayerLoginInfo {
  const playerVo = fillGaps(info?.playerVo ?? {}, ObjectUtil.deepCopyObject(EMPTY));
  return fillGaps<PlayerLoginInfo>((info ?? {}) as Partial<PlayerLoginInfo>, {
    playerVo,
    hadRoles: [],
    renameNum: 0,
    smallRoutineRewardInfos: {},
  });
}

function fillGaps<T extends object>(target: Partial<T>, defaults: T): T {
  for (const key of Object.keys(defaults) as (keyof T)[]) target[key] ??= defaults[key];
  return target as T;
}
