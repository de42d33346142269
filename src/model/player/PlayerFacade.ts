import { BaseNetModule } from '#framework/BaseNetModule';
import type { NetCallback } from '#framework/NetSender';
import { RequestLock } from '#framework/RequestLock';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';

export class PlayerFacade extends BaseNetModule {
  static override readonly moduleId = Idx.MODULE;
  /** The rename window holds it too, while a name is being checked. */
  readonly renameLock = new RequestLock();
  private readonly unlockRoleLock = new RequestLock();

  netChangeIcon(configId: number, callback?: NetCallback): void {
    this.request(Idx.COMMAND_CHANGE_ICON, { configId }, callback);
  }

  netChangeIconOutline(configId: number, callback?: NetCallback): void {
    this.request(Idx.COMMAND_CHANGE_ICON_OUTLINE, { configId }, callback);
  }

  netChangeChatBubble(configId: number, callback?: NetCallback): void {
    this.request(Idx.COMMAND_CHANGE_CHAT_BUBBLE, { configId }, callback);
  }

  netUseTitle(configId: number, callback?: NetCallback): void {
    this.request(Idx.COMMAND_USE_TITLE, { configId }, callback);
  }

  netTakeoffTitle(callback?: NetCallback): void {
    this.request(Idx.COMMAND_TAKEOFF_TITLE, null, callback);
  }

  netRename(name: string, callback?: NetCallback): void {
    this.request(Idx.COMMAND_RENAME, { name }, callback, this.renameLock);
  }

  /** A guest takes a name and a figure. */
  netVisitorModify(name: string, role: number, callback?: NetCallback): void {
    this.request(Idx.COMMAND_VISITOR_MIDIFY, { name, role }, callback, this.renameLock);
  }

  netSetDeclaration(declaration: string, show: boolean, callback?: NetCallback): void {
    this.request(Idx.COMMAND_DECLARATION, { declaration, show }, callback);
  }

  netChangeSex(sex: string, callback?: NetCallback): void {
    this.request(Idx.CHANGE_SEX, { sex }, callback);
  }

  netUnlockRole(roleId: number, callback?: NetCallback): void {
    this.request(Idx.UNLOCK_ROLE, { roleId }, callback, this.unlockRoleLock);
  }

  netChangeRole(roleId: number, callback?: NetCallback): void {
    this.request(Idx.CHANGE_ROLE, { roleId }, callback);
  }

  netViewOther(otherId: number | string, callback?: NetCallback): void {
    this.request(Idx.VIEW_OTHER, { otherId }, callback);
  }

  private readonly hostRewardLock = new RequestLock();

  netDrawSmallRoutineReward(key: string, callback?: NetCallback): void {
    this.request(Idx.COMMAND_DRAW_SMALL_ROUTINE_REWARD, { key }, callback, this.hostRewardLock);
  }

  netChangeJob(jobType: number, callback?: NetCallback): void {
    this.request(Idx.CHANGE_JOB, { jobType }, callback);
  }

  netUpLevelSuit(suitId: number, callback?: NetCallback): void {
    this.request(Idx.UP_LEVEL_SUIT, { suitId }, callback);
  }

  netUnlockScene(sceneId: number, callback?: NetCallback): void {
    this.request(Idx.UNLOCK_SCENE, { sceneId }, callback);
  }

  netChangeScene(sceneId: number, callback?: NetCallback): void {
    this.request(Idx.CHANGE_SCENE, { sceneId }, callback);
  }
}
