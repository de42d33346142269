import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { GmModuleIdx as Idx } from '#net/protocol/GmModuleIdx';

/** The bare requests of the game masters. `rewards` are "type_code_amount", joined by commas. */
export class GmFacade extends BaseNetModule {
  static override readonly moduleId = Idx.MODULE;

  netReward(rewardType: string, code: number, amount: number, content: unknown = null, callback?: NetCallback): void {
    this.request(Idx.GM_REWARD, { rewardType, code, amount, content }, callback);
  }

  netCost(costType: string, code: number, amount: number, content: unknown = null, callback?: NetCallback): void {
    this.request(Idx.GM_COST, { costType, code, amount, content }, callback);
  }

  netSendServerEmail(
    title: string,
    content: string,
    senderId: number,
    seconds: number,
    rewards: string | null = null,
    callback?: NetCallback,
  ): void {
    this.request(Idx.SEND_SERVER_EMAIL, { title, content, senderId, seconds, rewards }, callback);
  }

  netSendSystemEmail(
    title: string,
    content: string,
    seconds: number,
    senderId: number,
    rewards: string | null = null,
    callback?: NetCallback,
  ): void {
    this.request(Idx.SEND_SYSTEM_EMAIL, { title, content, seconds, senderId, rewards }, callback);
  }

  netUpdatePlayerLv(lv: number, callback?: NetCallback): void {
    this.request(Idx.SET_PLAYER_LV, { lv }, callback);
  }

  netLockTime(callback?: NetCallback): void {
    this.request(Idx.LOCK_TIME, null, callback);
  }

  netAddWindowsSystemSeconds(addSeconds: number | string, callback?: NetCallback): void {
    this.request(Idx.ADD_WINDOWS_SYSTEM_SECONDS, { addSeconds }, callback);
  }

  netReload(callback?: NetCallback): void {
    this.request(Idx.RELOAD_EXCEL, null, callback);
  }

  netCopyAccount(amount: number, callback?: NetCallback): void {
    this.request(Idx.COMMAND_COPY_ACCOUNT, { amount }, callback);
  }

  netResetOpenTime(openTime: number | string, callback?: NetCallback): void {
    this.request(Idx.RESET_OPEN_TIME, { openTime }, callback);
  }

  netFinishCharge(orderId: string | number, callback?: NetCallback): void {
    this.request(Idx.FINISH_CHARGE, { orderId }, callback);
  }

  netMonster2monster(monsterA: number, monsterB: number, callback?: NetCallback): void {
    this.request(Idx.MONSTER_V_MONSTER, { monsterA, monsterB }, callback);
  }

  netPveMonster(monsterId: number, callback?: NetCallback): void {
    this.request(Idx.PVE_MONSTER, { monsterId }, callback);
  }

  netGetPlayerValues(lineupType: string | null = null, callback?: NetCallback): void {
    this.request(Idx.GM_ATTR, { lineupType }, callback);
  }

  netFinishTrunkTask(taskId: number | string, callback?: NetCallback): void {
    this.request(Idx.FINISH_TRUNK_TASK, { taskId }, callback);
  }

  netSkillTest(param: unknown, callback?: NetCallback): void {
    this.request(Idx.SKILL_TEST, { param }, callback);
  }

  netGetEquipUpFight(callback?: NetCallback): void {
    this.request(Idx.GET_EQUIP_UP_FIGHT, null, callback);
  }

  netOpenCommandCheck(callback?: NetCallback): void {
    this.request(Idx.OPEN_COMMAND_CHECK, null, callback);
  }

  netTestCrossZone(callback?: NetCallback): void {
    this.request(Idx.TEST_CROSS_ZONE, null, callback);
  }

  netUpBoundary(level: number | null = null, callback?: NetCallback): void {
    this.request(Idx.UP_BOUNDARY, { level }, callback);
  }

  netStartKingBattle(callback?: NetCallback): void {
    this.request(Idx.START_KING_BATTLE, null, callback);
  }

  netKingBattlePhaseHandler(phase: number, callback?: NetCallback): void {
    this.request(Idx.KING_BATTLE_PHASE_HANDLER, { phase }, callback);
  }

  netAddKingBattlePeoples(callback?: NetCallback): void {
    this.request(Idx.ADD_KING_BATTLE_PEOPLES, null, callback);
  }

  netStartSeekWay(callback?: NetCallback): void {
    this.request(Idx.START_SEEK_WAY, null, callback);
  }

  netChallengeGroupArena(callback?: NetCallback): void {
    this.request(Idx.CHALLENGE_GROUP_ARENA, null, callback);
  }

  netGmJumpVerify(callback?: NetCallback): void {
    this.request(Idx.JUMP_VERIFY, null, callback);
  }

  netKillIdleMonster(amount: number, callback?: NetCallback): void {
    this.request(Idx.KILL_IDLE_MONSTER, { amount }, callback);
  }

  netViewProduceRecord(callback?: NetCallback): void {
    this.request(Idx.VIEW_PRODUCE_RECORD, null, callback);
  }

  netDarkSingleJumpLevel(level: number, callback?: NetCallback): void {
    this.request(Idx.DARK_SINGLE_JUMP_LEVEL, { level }, callback);
  }

  netJumpHangLevel(settingId: number, callback?: NetCallback): void {
    this.request(Idx.JUMP_HANG_LEVEL, { settingId }, callback);
  }

  netJumpTeamTowerLevel(settingId: number, callback?: NetCallback): void {
    this.request(Idx.JUMP_TEAM_TOWER_LEVEL, { settingId }, callback);
  }
}
