import type { BattleInfo } from '#battle/view/room/BattleReport';
import type { Bare, Id } from '#framework/requests/Commands';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { GmModuleIdx as Idx } from '#net/protocol/GmModuleIdx';

interface Letter {
  title: string;
  content: string;
  senderId: number;
  /** How long it is kept. */
  seconds: number;
  /** "type_code_amount", joined by commas. */
  rewards: string | null;
}

/** What testers may ask of the server. */
export interface GmCommands {
  [Idx.GM_REWARD](args: { rewardType: string; code: number; amount: number; content: unknown }): RewardRecord[];
  [Idx.GM_COST](args: { costType: string; code: number; amount: number; content: unknown }): unknown;
  [Idx.SEND_SERVER_EMAIL](args: Letter): void;
  [Idx.SEND_SYSTEM_EMAIL](args: Letter): void;
  [Idx.SET_PLAYER_LV](args: { lv: number }): void;
  [Idx.LOCK_TIME](): unknown;
  [Idx.ADD_WINDOWS_SYSTEM_SECONDS](args: { addSeconds: number | string }): void;
  [Idx.RELOAD_EXCEL](): string;
  [Idx.COMMAND_COPY_ACCOUNT](args: { amount: number }): unknown;
  [Idx.RESET_OPEN_TIME](args: { openTime: number | string }): void;
  [Idx.FINISH_CHARGE](args: { orderId: Id }): unknown;
  [Idx.MONSTER_V_MONSTER](args: { monsterA: number; monsterB: number }): BattleInfo;
  [Idx.PVE_MONSTER](args: { monsterId: number }): BattleInfo;
  [Idx.GM_ATTR](args: { lineupType: string | null }): unknown;
  [Idx.FINISH_TRUNK_TASK](args: { taskId: Id }): unknown;
  [Idx.SKILL_TEST](args: { param: unknown }): void;
  [Idx.GET_EQUIP_UP_FIGHT](): void;
  [Idx.OPEN_COMMAND_CHECK](): void;
  [Idx.TEST_CROSS_ZONE](): void;
  [Idx.UP_BOUNDARY](args: { level: number | null }): void;
  [Idx.START_KING_BATTLE](): void;
  [Idx.KING_BATTLE_PHASE_HANDLER](args: { phase: number }): void;
  [Idx.ADD_KING_BATTLE_PEOPLES](): void;
  [Idx.START_SEEK_WAY](): void;
  [Idx.CHALLENGE_GROUP_ARENA](): void;
  [Idx.JUMP_VERIFY](): unknown;
  [Idx.KILL_IDLE_MONSTER](args: { amount: number }): void;
  [Idx.VIEW_PRODUCE_RECORD](): unknown;
  [Idx.DARK_SINGLE_JUMP_LEVEL](args: { level: number }): Bare<number>;
  [Idx.JUMP_HANG_LEVEL](args: { settingId: number }): Bare<number>;
  [Idx.JUMP_TEAM_TOWER_LEVEL](args: { settingId: number }): void;
}
