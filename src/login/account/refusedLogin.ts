import { DateUtil } from '#framework/DateUtil';
import { endSession } from '#net/endSession';

export const BANNED = -12009;
const TITLE = '账号异常';

export interface LoginReply {
  code: number;
  content?: { banTime?: number } | null;
}

/** Tells the player why the server lets nobody in. The only way on is a fresh start. */
export function showRefusedLogin(reply: LoginReply | null | undefined): void {
  const banTime = reply?.code === BANNED ? reply.content?.banTime : undefined;
  let text = '账号存在异常，请联系客服';
  if (banTime) text = `账号被封禁,将于${DateUtil.timestamp2Chinese(banTime, true)}解封`;
  else if (reply) text += `\n(异常码:${reply.code})`;
  endSession(text, TITLE);
}
