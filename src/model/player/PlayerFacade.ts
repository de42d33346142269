import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { PlayerModuleIdx as Idx } from '#net/protocol/PlayerModuleIdx';
import type { PlayerCommands } from './records';

/** The requests of the player's profile. */
export class PlayerFacade extends BaseNetModule<PlayerCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The rename window also holds this lock while a name is being checked. */
  readonly renameLock = new RequestLock();

  readonly netChangeIcon = this.command(Idx.COMMAND_CHANGE_ICON, ['configId'], new RequestLocks());
  readonly netChangeIconOutline = this.command(Idx.COMMAND_CHANGE_ICON_OUTLINE, ['configId'], new RequestLocks());
  readonly netChangeChatBubble = this.command(Idx.COMMAND_CHANGE_CHAT_BUBBLE, ['configId'], new RequestLocks());
  readonly netUseTitle = this.command(Idx.COMMAND_USE_TITLE, ['configId'], new RequestLocks());
  readonly netTakeoffTitle = this.command(Idx.COMMAND_TAKEOFF_TITLE, [], new RequestLocks());
  readonly netRename = this.command(Idx.COMMAND_RENAME, ['name'], this.renameLock);
  readonly netVisitorModify = this.command(Idx.COMMAND_VISITOR_MIDIFY, ['name', 'role'], this.renameLock);
  readonly netSetDeclaration = this.command(Idx.COMMAND_DECLARATION, ['declaration', 'show'], new RequestLocks());
  readonly netChangeSex = this.command(Idx.CHANGE_SEX, ['sex'], new RequestLocks());
  readonly netUnlockRole = this.command(Idx.UNLOCK_ROLE, ['roleId'], new RequestLock());
  readonly netChangeRole = this.command(Idx.CHANGE_ROLE, ['roleId'], new RequestLocks());
  readonly netViewOther = this.command(Idx.VIEW_OTHER, ['otherId']);
  readonly netDrawSmallRoutineReward = this.command(Idx.COMMAND_DRAW_SMALL_ROUTINE_REWARD, ['key'], new RequestLock());
  readonly netChangeJob = this.command(Idx.CHANGE_JOB, ['jobType'], new RequestLocks());
  readonly netUpLevelSuit = this.command(Idx.UP_LEVEL_SUIT, ['suitId'], new RequestLock());
  readonly netUnlockScene = this.command(Idx.UNLOCK_SCENE, ['sceneId'], new RequestLock());
  readonly netChangeScene = this.command(Idx.CHANGE_SCENE, ['sceneId'], new RequestLocks());
}
