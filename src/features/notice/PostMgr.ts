import { ChatModule } from '#features/chat/ChatModule';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PostLO } from '#tables/chat/PostLO';
import { PostContentParser } from './PostContentParser';
import { type PostData, PostMsg } from './PostMsg';
import { literal } from './postParsers';
import { FREE_TEXT_ID, type PostValues } from './records';

/** A value as data, a value as text (in two spellings), and the saved data. */
const MARKER = /#[$%]\w\w[^$%]*[$%]|\$\w\w[^$]*\$|%\w\w[^%]*%|#data/g;

const CHAT_CHANNELS: readonly number[] = [
  ClientChannelType.TOTAL,
  ClientChannelType.WORLD,
  ClientChannelType.COUNTRY,
  ClientChannelType.CORPS,
  ClientChannelType.SYSTEM1,
  ClientChannelType.PRIVATE,
  ClientChannelType.TEAM,
];

/** Fills in the templates of notices and mails, and sends a notice where its row says. */
@SingletonM
export class PostMgr {
  declare static readonly ins: PostMgr;

  /** The values of the latest call; a call without any goes on with these. */
  private data: PostValues | undefined;

  /** The text with `isTranslateOnly`; otherwise the notice is shown. The empty id translates `text` alone. */
  getDataFromPost(
    id: string,
    data: PostValues | undefined,
    isTranslateOnly = false,
    text = '',
    saved?: unknown,
  ): string {
    const row = PostLO.get(id);
    if (row ? !ConditionMgr.checkCondition(row.condition) : id) return '';
    stripNames(data);
    const template = text || (row && templateOf(row, data));
    if (!template) {
      App.log.warn(`postId:${id}`);
      return '';
    }
    this.data = data;
    if (isTranslateOnly) return this.translatePost(saved, template, data);
    if (!row) return '';
    const parseData = { template, needSaveData: saved, postType: row.type, data };
    for (const place of row.show.match(/-?\d+/g)?.map(Number) ?? []) {
      if (CHAT_CHANNELS.includes(place)) ChatModule.ins.sendMsgToChannel(text, place, playersOf(data)[0], parseData);
      else if (place === ClientChannelType.POST_UP) PostMsg.show({ lo: row, value: data });
    }
    return '';
  }

  /** Fills in all markers in one pass, so that a value which looks like a marker stays as it is. */
  translatePost(saved: unknown, template: string, data?: PostValues): string {
    this.data = data ?? this.data;
    return template.replace(MARKER, (marker) => {
      if (marker === '#data') return literal(JSON.stringify(saved));
      if (marker.startsWith('#')) return PostContentParser.ins.getOnlyData(marker.slice(1), this.data);
      return PostContentParser.ins.getShowData(marker, this.data);
    });
  }
}

function playersOf(data: PostValues | undefined) {
  return Array.isArray(data?.['player']) ? data['player'] : [];
}

/** A name may come wrapped in markup. */
function stripNames(data: PostValues | undefined): void {
  for (const player of playersOf(data)) {
    if (player?.name) player.name = /[^<>]+/.exec(player.name)?.[0] ?? player.name;
  }
}

function templateOf(row: PostData['lo'], data: PostValues | undefined): string {
  const own = row.id === FREE_TEXT_ID && Array.isArray(data?.['content']) ? data['content'][0] : '';
  return String(own || row.template);
}
