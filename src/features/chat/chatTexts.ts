import { parseMarkup } from '#engine/text/parseMarkup';
import { RichText } from '#engine/text/RichText';
import { isSameId } from '#framework/isSameId';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { Look } from '#ui/layout/look';
import { ChatMgr, COLOR_PREFIX_LENGTH } from './ChatMgr';
import { ChatReg } from './ChatReg';
import type { ChatEntry, ChatRecord } from './records';

const BAR_LENGTH = 10;

/** Notices and what the system says have no head and no bubble. */
export function isSystemLine({ isPost, source }: ChatEntry): boolean {
  return isPost || !source.id || isSameId(source.id, -1);
}

export function isOwnLine({ source }: ChatEntry): boolean {
  return isSameId(source.id, PlayerModule.ins.id);
}

/** The markup of a line: in the colour of its prefix, with the mention marked and faces among the words. */
export function markupOf(entry: ChatEntry): string {
  const color = ChatMgr.getColor16(entry.content);
  let text = withoutColor(entry.content);
  if (entry.source.chat2Other) text = text.replace(/^[^ <]+(?= )/, `<color=${Look.jade}>$&</color>`);
  text = ChatMgr.ins.replaceFaces(text, ({ faceImg }) => `<img src='${faceImg}' width=36 height=36 align=center />`);
  return color && !color.includes('#') ? `<color=#${color}>${text}</color>` : text;
}

/** The bare words, faces by their names. This is no markup: it belongs in a label. */
export function wordsOf(entry: ChatEntry): string {
  const { content } = entry;
  const card = ChatReg.ins.cardOf(entry);
  if (card?.wordsOf) return card.wordsOf(entry);
  const text = ChatMgr.ins.replaceFaces(withoutColor(content), ({ name }) => `[${name}]`);
  return parseMarkup(text)
    .map((element) => element.text)
    .join('');
}

/** For the chat bar; no markup either. Only the words are cut: a name may be as long as the whole limit. */
export function summaryOf(entry: ChatEntry): string {
  return `[${entry.source.name || '系统'}]：${StringUtil.goBeyondToPoint(BAR_LENGTH, wordsOf(entry).replace(/\s+/g, ' '))}`;
}

/** Another player's name with their server. */
export function nameMarkupOf({ id, name }: ChatRecord): string {
  const server = PlayerModule.ins.serverName(id);
  return `${RichText.escape(name ?? '')}<color=${Look.fadedInk}>${RichText.escape(server)}</color>`;
}

function withoutColor(text: string): string {
  return ChatMgr.getColor16(text) ? text.slice(COLOR_PREFIX_LENGTH) : text;
}
