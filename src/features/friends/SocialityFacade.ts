import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { SocialityModuleIdx as Idx } from '#net/protocol/SocialityModuleIdx';
import type { SocialityCommands } from './records';

/** The requests of the friends. */
export class SocialityFacade extends BaseNetModule<SocialityCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly answerLock = new RequestLock();
  private readonly pointLock = new RequestLock();

  readonly netGetModuleInfo = this.commandWithReply(Idx.GET_MODULE_INFO);
  readonly netGetFriends = this.commandWithReply(Idx.COMMAND_GET_SOCIALITY, ['page']);
  readonly netApplyFriend = this.commandWithReply(Idx.COMMAND_APPLY_FRIEND, ['targets'], new RequestLock());
  readonly netRemoveFriend = this.commandWithReply(Idx.COMMAND_REMOVE_FRIEND, ['target']);
  readonly netAddToBlacklist = this.commandWithReply(Idx.COMMAND_ADD_TO_BLACKLIST, ['targetId']);
  readonly netRemoveBlacklist = this.commandWithReply(Idx.COMMAND_REMOVE_TO_BLACKLIST, ['targetId']);
  readonly netSearch = this.commandWithReply(Idx.COMMAND_SEARCH, ['name']);
  readonly netRefuseApply = this.commandWithReply(Idx.COMMAND_REFUSE_APPLY, ['applicantId'], this.answerLock);
  readonly netAgreeApply = this.commandWithReply(Idx.COMMAND_AGREE_APPLY, ['applicantId'], this.answerLock);
  readonly netSendPoint = this.commandWithReply(Idx.SEND_POINT, ['targetId'], this.pointLock);
  readonly netAutoSendPoint = this.commandWithReply(Idx.AUTO_SEND_POINT, [], this.pointLock);
  readonly netDrawPoint = this.commandWithReply(Idx.DRAW_POINT, [], this.pointLock);
  readonly netDrawFriendPoint = this.commandWithReply(Idx.DRAW_FRIEND_POINT, ['targetId'], this.pointLock);
  readonly netRecommendFriend = this.commandWithReply(Idx.COMMAND_RECOMMEND_FRIEND);
  readonly netGetPresent = this.commandWithReply(Idx.GET_PRESENT, ['page']);
  readonly netGetBlacks = this.commandWithReply(Idx.GET_BLACKS, ['page']);
  readonly netGetApplys = this.commandWithReply(Idx.GET_APPLYS, ['page']);
  readonly netFollow = this.commandWithReply(Idx.FOLLOW, ['target']);
  readonly netCancelFollow = this.commandWithReply(Idx.CANCEL_FOLLOW, ['target']);
  readonly netSearchByShortId = this.commandWithReply(Idx.SEARCH_BY_SHORT_ID, ['shortId']);
  readonly netOneKeyReject = this.commandWithReply(Idx.ONE_KEY_REJECT, [], this.answerLock);
  readonly netOneKeyAgreeApply = this.commandWithReply(Idx.ONE_KEY_AGREE_APPLY, [], this.answerLock);
  readonly netViewFans = this.commandWithReply(Idx.VIEW_FANS, ['fansIds']);
  readonly netViewFollow = this.commandWithReply(Idx.VIEW_FOLLOW, ['followIds']);
  readonly netPrivateChat = this.commandWithReply(Idx.PRIVATE_CHAT, ['messageVo']);
}
