import { DateUtil } from '#framework/time/DateUtil';
import { NetMgr } from '#net/NetMgr';

export const BANNED = -12009;
const TITLE = '账号异常';

/** When the ban ends, if the refusal is because of one. */
export function banEndOf(code: number | undefined, content: unknown): number | undefined {
  return code === BANNED ? (content as { banTime?: number } | null | undefined)?.banTime : undefined;
}

/** Tells the player why the server has refused the login, and offers only a fresh start. */
export function showRefusedLogin(code?: number, content?: unknown): void {
  const banEnd = banEndOf(code, content);
  let text = '账号存在异常，请联系客服';
  if (banEnd) text = `账号被封禁,将于${DateUtil.timestamp2Chinese(banEnd, true)}解封`;
  else if (code !== undefined) text += `\n(异常码:${code})`;
  NetMgr.ins.lockOut(text, TITLE);
}
