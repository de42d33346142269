import type { CorpsListEntry } from '#features/ranking/records';
import type { Bare, Id } from '#framework/requests/Commands';
import type { TaskInfos } from '#main/tasks/records';
import type { CorpsFlag } from '#model/guild/CorpsFlagBaseCell';
import type { CostAndReward, RewardRecord } from '#model/reward/RewardRecord';
import type { CorpsModuleIdx as Idx } from '#net/protocol/CorpsModuleIdx';

/** One of a guild's members. Times are the server's, in milliseconds. */
export interface CorpsMember {
  id: Id;
  name: string;
  level: number;
  vip: number;
  fight: number;
  /** Head and frame. Lists of members may name them as the chat does. */
  icon?: number;
  iconOutline?: number;
  photoId?: number;
  frameId?: number;
  /** Name of a `CorpsJobType`. */
  job: string;
  corpsId: Id;
  joinedTime: number;
  /** When the member last left a guild. */
  exitTime?: number;
  /** These counts may be left out while they are 0. */
  todayDonate: number;
  currentDonate: number;
  todayDonateTimes: number;
  totalDonateTimes: number;
  active: number;
  online: boolean;
  loginTime: number;
}

/** What lists tell of a guild. */
export interface CorpsSummary extends CorpsFlag {
  id: Id;
  name: string;
  level: number;
  memberCount: number;
  /** The lowest level that may apply; 0 is any, and may be left out. */
  applyLevelLimit: number;
  /** Applications are accepted without review. */
  autoApprove: boolean;
  post?: string | null;
}

export interface Corps extends CorpsSummary {
  exp: number;
  /** The power of all members. */
  corpsFight: number;
  /** The guild's activity points of today. */
  dailyActive: number;
  /** The chief, known once the members are. */
  leader?: CorpsMember | null;
}

export type CorpsApplicant = Pick<
  CorpsMember,
  'id' | 'name' | 'level' | 'fight' | 'icon' | 'iconOutline' | 'photoId' | 'frameId'
>;

export interface CorpsLog {
  /** Name of a `CorpsLogType`. */
  type: string;
  /** JSON; its `player` lists those whom the entry is about. */
  content: string;
  createdAt: number;
}

type DonateCounts = Pick<CorpsMember, 'currentDonate' | 'todayDonate' | 'todayDonateTimes' | 'totalDonateTimes'>;

export interface CorpsModuleInfo extends DonateCounts {
  info: { corpsVo?: Corps | null; job?: string | null; joinedTime?: number; exitTime?: number };
  active: number;
  drawDailyBoxIds?: number[] | null;
  taskInfos?: TaskInfos | null;
  /** How often the player has given each donation today. */
  donateMap?: Record<number, number> | null;
}

/** Some pages name their rows `data`. */
export interface CorpsPage<Row extends CorpsSummary = CorpsSummary> {
  result?: Row[] | null;
  data?: Row[] | null;
}

export interface CorpsRankPage extends CorpsPage<CorpsSummary & CorpsListEntry> {
  /** The place of the own guild; 0 is not ranked. */
  selfIndex?: number;
}

export interface OtherCorps {
  corpsVO: Corps;
  memberInfos: CorpsMember[];
}

interface WarehouseItem {
  configId: number;
  amount: number;
}

export interface CorpsCommands {
  [Idx.GET_MODULE_INFO](): CorpsModuleInfo;
  [Idx.CORPS_LIST](args: { pageIndex: number; pageSize: number; name: string | undefined }): CorpsPage | null;
  [Idx.CORPS_RANKING](args: { pageIndex: number; pageSize: number }): CorpsRankPage | null;
  /** Nothing for a guild that is no more. */
  [Idx.VIEW_OTHER_CORPS](args: { corpsId: Id }): OtherCorps | null;

  [Idx.CREATE_APPLY](args: { corpsId: Id }): void;
  [Idx.CANCEL_APPLY](args: { corpsId: Id }): void;
  [Idx.ONEKEY_APPLY](): Bare<number>;
  [Idx.LOAD_APPLY_MEMBERS](): CorpsApplicant[];
  [Idx.GET_CORPS_APPLY_LIST](): CorpsApplicant[];
  [Idx.APPROVE_APPLY](args: { targetId: Id; agree: boolean }): void;
  [Idx.ONE_KEY_APPROVE_APPLY](args: { agree: boolean }): void;
  /** This command and the next reply with the value that is now stored. */
  [Idx.UPDATE_AUTO_APPLY](args: { autoApply: boolean }): boolean;
  [Idx.APPLY_LEVEL_LIMIT](args: { level: number }): number;

  [Idx.CREATE_CORPS](args: {
    name: string;
    icon: number;
    backgroundId: number;
    colorId: number;
    post: string | undefined;
    autoApprove: boolean;
    levelLimit: number;
  }): CostAndReward;
  [Idx.LOAD_CORPS](): Corps;
  [Idx.CHANGE_CORPS_NAME](args: { newName: string }): CostAndReward;
  [Idx.MODIFY_CORPS_POST](args: { content: string }): void;
  [Idx.CHANGE_ICON](args: { icon: number; backgroundId: number; colorId: number }): void;
  [Idx.LOAD_CORPS_LOGS](): CorpsLog[] | null;
  [Idx.RECRUIT](): void;

  [Idx.LOAD_CORPS_MEMBER](): CorpsMember;
  [Idx.LOAD_CORPS_MEMBERS](args: { name: string | undefined }): CorpsMember[];
  [Idx.DEMISE_CORPS](args: { targetId: Id }): void;
  [Idx.SET_MEMBER_JOB](args: { targetId: Id; job: string }): Bare<number>;
  [Idx.FIRE_MEMBER](args: { targetId: Id }): void;
  /** The content may be an error code, too. */
  [Idx.EXIT_CORPS](): number | null;

  [Idx.CORPS_DONATE](args: { donateId: number }): { rewards: RewardRecord[]; todayDonateTimes: number };
  [Idx.DRAW_ACTIVE_REWARD](args: { boxId: number }): RewardRecord[];
  [Idx.DRAW_DAILY_TASK_REWARD](args: { taskId: number }): RewardRecord[];
  [Idx.DRAW_ADVERTISEMENT_REWARD](): RewardRecord[];

  [Idx.GET_WAREHOUSE_INFO](): unknown;
  [Idx.WAREHOUSE_STORE](args: WarehouseItem & { goodsId: Id | undefined }): unknown;
  [Idx.WAREHOUSE_TAKE](args: WarehouseItem & { warehouseItemId: Id | undefined }): unknown;
}
