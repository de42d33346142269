import { BaseNetModule } from '#framework/BaseNetModule';
import { GmModuleIdx as Idx } from '#net/protocol/GmModuleIdx';
import type { GmCommands } from './records';

/** The requests of the game masters. */
export class GmFacade extends BaseNetModule<GmCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netReward = this.commandWithReply(Idx.GM_REWARD, ['rewardType', 'code', 'amount', 'content']);
  readonly netCost = this.commandWithReply(Idx.GM_COST, ['costType', 'code', 'amount', 'content']);
  readonly netSendServerEmail = this.commandWithReply(Idx.SEND_SERVER_EMAIL, [
    'title',
    'content',
    'senderId',
    'seconds',
    'rewards',
  ]);
  readonly netSendSystemEmail = this.commandWithReply(Idx.SEND_SYSTEM_EMAIL, [
    'title',
    'content',
    'seconds',
    'senderId',
    'rewards',
  ]);
  readonly netUpdatePlayerLv = this.commandWithReply(Idx.SET_PLAYER_LV, ['lv']);
  readonly netLockTime = this.commandWithReply(Idx.LOCK_TIME);
  readonly netAddWindowsSystemSeconds = this.commandWithReply(Idx.ADD_WINDOWS_SYSTEM_SECONDS, ['addSeconds']);
  readonly netReload = this.commandWithReply(Idx.RELOAD_EXCEL);
  readonly netCopyAccount = this.commandWithReply(Idx.COMMAND_COPY_ACCOUNT, ['amount']);
  readonly netResetOpenTime = this.commandWithReply(Idx.RESET_OPEN_TIME, ['openTime']);
  readonly netFinishCharge = this.commandWithReply(Idx.FINISH_CHARGE, ['orderId']);
  readonly netMonster2monster = this.commandWithReply(Idx.MONSTER_V_MONSTER, ['monsterA', 'monsterB']);
  readonly netPveMonster = this.commandWithReply(Idx.PVE_MONSTER, ['monsterId']);
  readonly netGetPlayerValues = this.commandWithReply(Idx.GM_ATTR, ['lineupType']);
  readonly netFinishTrunkTask = this.commandWithReply(Idx.FINISH_TRUNK_TASK, ['taskId']);
  readonly netSkillTest = this.commandWithReply(Idx.SKILL_TEST, ['param']);
  readonly netGetEquipUpFight = this.commandWithReply(Idx.GET_EQUIP_UP_FIGHT);
  readonly netOpenCommandCheck = this.commandWithReply(Idx.OPEN_COMMAND_CHECK);
  readonly netTestCrossZone = this.commandWithReply(Idx.TEST_CROSS_ZONE);
  readonly netUpBoundary = this.commandWithReply(Idx.UP_BOUNDARY, ['level']);
  readonly netStartKingBattle = this.commandWithReply(Idx.START_KING_BATTLE);
  readonly netKingBattlePhaseHandler = this.commandWithReply(Idx.KING_BATTLE_PHASE_HANDLER, ['phase']);
  readonly netAddKingBattlePeoples = this.commandWithReply(Idx.ADD_KING_BATTLE_PEOPLES);
  readonly netStartSeekWay = this.commandWithReply(Idx.START_SEEK_WAY);
  readonly netChallengeGroupArena = this.commandWithReply(Idx.CHALLENGE_GROUP_ARENA);
  readonly netGmJumpVerify = this.commandWithReply(Idx.JUMP_VERIFY);
  readonly netKillIdleMonster = this.commandWithReply(Idx.KILL_IDLE_MONSTER, ['amount']);
  readonly netViewProduceRecord = this.commandWithReply(Idx.VIEW_PRODUCE_RECORD);
  readonly netDarkSingleJumpLevel = this.commandWithReply(Idx.DARK_SINGLE_JUMP_LEVEL, ['level']);
  readonly netJumpHangLevel = this.commandWithReply(Idx.JUMP_HANG_LEVEL, ['settingId']);
  readonly netJumpTeamTowerLevel = this.commandWithReply(Idx.JUMP_TEAM_TOWER_LEVEL, ['settingId']);
}
