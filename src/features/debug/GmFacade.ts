import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { GmModuleIdx as Idx } from '#net/protocol/GmModuleIdx';
import type { GmCommands } from './records';

/** The requests of the game masters. */
export class GmFacade extends BaseNetModule<GmCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netReward = this.command(Idx.GM_REWARD, ['rewardType', 'code', 'amount', 'content']);
  readonly netCost = this.command(Idx.GM_COST, ['costType', 'code', 'amount', 'content']);
  readonly netSendServerEmail = this.command(Idx.SEND_SERVER_EMAIL, [
    'title',
    'content',
    'senderId',
    'seconds',
    'rewards',
  ]);
  readonly netSendSystemEmail = this.command(Idx.SEND_SYSTEM_EMAIL, [
    'title',
    'content',
    'seconds',
    'senderId',
    'rewards',
  ]);
  readonly netUpdatePlayerLv = this.command(Idx.SET_PLAYER_LV, ['lv']);
  readonly netLockTime = this.command(Idx.LOCK_TIME);
  readonly netAddWindowsSystemSeconds = this.command(Idx.ADD_WINDOWS_SYSTEM_SECONDS, ['addSeconds']);
  readonly netReload = this.command(Idx.RELOAD_EXCEL);
  readonly netCopyAccount = this.command(Idx.COMMAND_COPY_ACCOUNT, ['amount']);
  readonly netResetOpenTime = this.command(Idx.RESET_OPEN_TIME, ['openTime']);
  readonly netFinishCharge = this.command(Idx.FINISH_CHARGE, ['orderId']);
  readonly netMonster2monster = this.command(Idx.MONSTER_V_MONSTER, ['monsterA', 'monsterB']);
  readonly netPveMonster = this.command(Idx.PVE_MONSTER, ['monsterId']);
  readonly netGetPlayerValues = this.command(Idx.GM_ATTR, ['lineupType']);
  readonly netFinishTrunkTask = this.command(Idx.FINISH_TRUNK_TASK, ['taskId']);
  readonly netSkillTest = this.command(Idx.SKILL_TEST, ['param']);
  readonly netGetEquipUpFight = this.command(Idx.GET_EQUIP_UP_FIGHT);
  readonly netOpenCommandCheck = this.command(Idx.OPEN_COMMAND_CHECK);
  readonly netTestCrossZone = this.command(Idx.TEST_CROSS_ZONE);
  readonly netUpBoundary = this.command(Idx.UP_BOUNDARY, ['level']);
  readonly netStartKingBattle = this.command(Idx.START_KING_BATTLE);
  readonly netKingBattlePhaseHandler = this.command(Idx.KING_BATTLE_PHASE_HANDLER, ['phase']);
  readonly netAddKingBattlePeoples = this.command(Idx.ADD_KING_BATTLE_PEOPLES);
  readonly netStartSeekWay = this.command(Idx.START_SEEK_WAY);
  readonly netChallengeGroupArena = this.command(Idx.CHALLENGE_GROUP_ARENA);
  readonly netGmJumpVerify = this.command(Idx.JUMP_VERIFY);
  readonly netKillIdleMonster = this.command(Idx.KILL_IDLE_MONSTER, ['amount']);
  readonly netViewProduceRecord = this.command(Idx.VIEW_PRODUCE_RECORD);
  readonly netDarkSingleJumpLevel = this.command(Idx.DARK_SINGLE_JUMP_LEVEL, ['level']);
  readonly netJumpHangLevel = this.command(Idx.JUMP_HANG_LEVEL, ['settingId']);
  readonly netJumpTeamTowerLevel = this.command(Idx.JUMP_TEAM_TOWER_LEVEL, ['settingId']);
}
