import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { CorpsModuleIdx as Idx } from '#net/protocol/CorpsModuleIdx';
import type { CorpsCommands } from './records';

/** The requests of the guild. */
export class CorpsFacade extends BaseNetModule<CorpsCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** Held by the guild's views while a name is being checked. */
  readonly nameLock = new RequestLock();
  private readonly claimLock = new RequestLock();
  /** The next applicant comes under the finger. */
  readonly answerLock = new RequestLock({ changesButton: true });

  readonly netGetModuleInfo = this.question(Idx.GET_MODULE_INFO);
  readonly netSearch = this.command(Idx.CORPS_LIST, ['pageIndex', 'pageSize', 'name']);
  readonly netGetRanking = this.question(Idx.CORPS_RANKING, ['pageIndex', 'pageSize']);
  readonly netViewOtherCorps = this.command(Idx.VIEW_OTHER_CORPS, ['corpsId']);

  readonly netCreateApply = this.command(Idx.CREATE_APPLY, ['corpsId'], new RequestLocks());
  readonly netCancelApply = this.command(Idx.CANCEL_APPLY, ['corpsId'], new RequestLocks());
  readonly netOneKeyApply = this.command(Idx.ONEKEY_APPLY, [], new RequestLocks());
  readonly netGetApplies = this.command(Idx.LOAD_APPLY_MEMBERS);
  readonly netGetCorpsApplyList = this.question(Idx.GET_CORPS_APPLY_LIST);
  readonly netApproveApply = this.command(Idx.APPROVE_APPLY, ['targetId', 'agree'], this.answerLock);
  readonly netOnKeyApproveApply = this.command(Idx.ONE_KEY_APPROVE_APPLY, ['agree'], new RequestLocks());
  readonly netUpdateAutoApply = this.command(Idx.UPDATE_AUTO_APPLY, ['autoApply'], new RequestLocks());
  readonly netUpdateApplyLevelLimit = this.command(Idx.APPLY_LEVEL_LIMIT, ['level'], new RequestLocks());

  readonly netCreateCorps = this.command(
    Idx.CREATE_CORPS,
    ['name', 'icon', 'backgroundId', 'colorId', 'post', 'autoApprove', 'levelLimit'],
    this.nameLock,
  );
  readonly netLoadCorps = this.question(Idx.LOAD_CORPS);
  readonly netChangeName = this.command(Idx.CHANGE_CORPS_NAME, ['newName'], this.nameLock);
  readonly netSetCorpsPost = this.command(Idx.MODIFY_CORPS_POST, ['content'], new RequestLocks());
  readonly netChangeIcon = this.command(Idx.CHANGE_ICON, ['icon', 'backgroundId', 'colorId'], new RequestLocks());
  readonly netLoadCorpsLogs = this.question(Idx.LOAD_CORPS_LOGS);
  readonly netRecruit = this.command(Idx.RECRUIT, [], new RequestLocks());

  readonly netLoadCorpsMember = this.question(Idx.LOAD_CORPS_MEMBER);
  readonly netLoadCorpsMembers = this.question(Idx.LOAD_CORPS_MEMBERS, ['name']);
  readonly netDemiseCorps = this.command(Idx.DEMISE_CORPS, ['targetId'], new RequestLocks());
  readonly netSetMemberJob = this.command(Idx.SET_MEMBER_JOB, ['targetId', 'job'], new RequestLocks());
  readonly netFireMember = this.command(Idx.FIRE_MEMBER, ['targetId'], new RequestLocks());
  readonly netExitCorps = this.command(Idx.EXIT_CORPS, [], new RequestLocks());

  readonly netCorpsDonate = this.command(Idx.CORPS_DONATE, ['donateId'], this.claimLock);
  readonly netDrawActiveReward = this.command(Idx.DRAW_ACTIVE_REWARD, ['boxId'], this.claimLock);
  readonly netDrawDailyTaskReward = this.command(Idx.DRAW_DAILY_TASK_REWARD, ['taskId'], this.claimLock);
  readonly netDrawAdvertisementReward = this.command(Idx.DRAW_ADVERTISEMENT_REWARD, [], this.claimLock);

  readonly netGetWarehouseInfo = this.command(Idx.GET_WAREHOUSE_INFO);
  readonly netWarehouseStore = this.command(Idx.WAREHOUSE_STORE, ['configId', 'amount', 'goodsId'], new RequestLock());
  readonly netWarehouseTake = this.command(
    Idx.WAREHOUSE_TAKE,
    ['configId', 'amount', 'warehouseItemId'],
    new RequestLock(),
  );
}
