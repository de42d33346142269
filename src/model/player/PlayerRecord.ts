import { ObjectUtil } from '#framework/core/ObjectUtil';

/**
 * Owned dress items by id. The value is -1 for ever, a server time in milliseconds until which the item
 * is owned, or 0.
 */
export type Expiries = Record<number, number>;

/** The player's own record, as the server sends it. */
export interface PlayerRecord {
  /** Decimal text when it has more digits than a number holds. */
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
  /** What is worn. */
  icon: number;
  iconOutLine: number;
  chatBubble: number;
  title: number | null;
  charmValue: number;
  /** Level by suit. */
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
  /** How often each reward of the mini-game platform was drawn. */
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

/** What the server leaves out is empty or 0. */
type SentLoginInfo = Partial<Omit<PlayerLoginInfo, 'playerVo'>> & { playerVo?: Partial<PlayerRecord> };

/** The login information with every field in place; the given objects are kept and changed later. */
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
