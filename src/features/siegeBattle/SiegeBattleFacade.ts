import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { SiegeBattleModuleIdx as Idx } from '#net/protocol/SiegeBattleModuleIdx';
import type { SiegeBattleCommands } from './records';

/** The requests of the siege battle, a contest of guilds over a city. It has no screens, so nobody sends them. */
export class SiegeBattleFacade extends BaseNetModule<SiegeBattleCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetModuleInfo = this.command(Idx.GET_MODULE_INFO);
  readonly netGetCitySimpleInfo = this.command(Idx.GET_CITY_SIMPLE_INFO);
  readonly netDonate = this.command(Idx.DONATE, ['donateId', 'times'], new RequestLock());
  readonly netViewDefendInfo = this.command(Idx.VIEW_DEFEND_INFO, ['corpsId']);
  readonly netGetChallengeList = this.command(Idx.GET_CHALLENGE_LIST, ['group']);
  readonly netViewCurDefendInfo = this.command(Idx.VIEW_CUR_DEFEND_INFO, ['corpsId']);
  readonly netChallenge = this.command(Idx.CHALLENGE, ['corpsId', 'defendId'], new RequestLock());
  readonly netViewMemberDonate = this.command(Idx.VIEW_MEMBER_DONATE);
  readonly netViewRecord = this.command(Idx.VIEW_RECORD, ['corpsId', 'defend']);
  readonly netViewJoinList = this.command(Idx.VIEW_JOIN_LIST, ['corpsId']);
  readonly netDrawPlayerRank = this.command(Idx.DRAW_PLAYER_RANK, [], new RequestLock());
  readonly netDrawCropsRank = this.command(Idx.DRAW_CORPS_RANK, [], new RequestLock());
  readonly netGetRankParam = this.command(Idx.GET_RANK_PARAM);
  readonly netViewWheelRecord = this.command(Idx.VIEW_WHEEL_RECORD, ['wheel']);
  readonly netThumbsUp = this.command(Idx.THUMBS_UP, [], new RequestLock());
  readonly netUseSkill = this.command(Idx.USE_SKILL, ['skillId', 'targetCorpsId'], new RequestLock());
  readonly netGuessing = this.command(Idx.GUESSING, ['corpsIds'], new RequestLock());
  readonly netDrawGuessingReward = this.command(Idx.DRAW_GUESSING_REWARD, [], new RequestLock());
  readonly netGetGuessingCorpsInfo = this.command(Idx.GET_GUESSING_CORPS_INFO);
  readonly netGetGuessingSettle = this.command(Idx.GET_GUESSING_SETTLE);
  readonly netViewSelfGuessing = this.command(Idx.VIEW_SELF_GUESSING);
  readonly netViewPlayerDamageRecord = this.command(Idx.VIEW_PLAYER_DAMAGE_RECORD, ['corpsId']);
  readonly netViewGroupDamageFirst = this.command(Idx.VIEW_GROUP_DAMAGE_FIRST, ['group']);
}
