import { RichText } from '#engine/text/RichText';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { WordFilter } from '#framework/words/WordFilter';
import { ChannelConfigLO } from '#tables/chat/ChannelConfigLO';
import { ChatFaceConfigLO } from '#tables/chat/ChatFaceConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { ChatMsg } from './ChatMsg';
import { ChatNetCmd } from './ChatNetCmd';
import type { ChatRecord } from './records';

const FACE_CODE = /\$\d\d/g;
const FACE_MARK = /@face_\$\d\d/;
/** Taken out of every text. */
const HIDDEN = 'gm,v';
/** "#" and six digits. */
export const COLOR_PREFIX_LENGTH = 7;

type Face = TableRow<typeof ChatFaceConfigLO>;
export interface Mentioned {
  name: string;
  id: Id;
}

/** The wording of the chat: display texts, faces and colours; and the pause between two lines of the player's. */
@SingletonM
export class ChatMgr extends Listener {
  declare static readonly ins: ChatMgr;

  /** The pause holds for all channels. */
  isCooling = false;
  private readonly faces = new Map(ChatFaceConfigLO.getAll().map((face) => [`$${face.id}`, face]));

  /** The six digits of a colour prefix, or nothing. */
  static getColor16(text: string): string {
    return /^#([0-9a-f#]{6})/i.exec(text)?.[1] ?? '';
  }

  /** The face that is the whole of this text. */
  faceOf(text: string): Face | undefined {
    return this.faces.get(text.replaceAll(HIDDEN, ''));
  }

  checkIsFace(text: string): boolean {
    return !!this.faceOf(text);
  }

  /** Whether a display text has a face anywhere. */
  isFace(text: string): boolean {
    return FACE_MARK.test(text);
  }

  /** Codes become marks; those of no face go. */
  buildFace(text: string): string {
    return text.replace(FACE_CODE, (code) => {
      const face = this.faces.get(code);
      return face ? markOf(face) : '';
    });
  }

  /** Puts something in place of each mark of a display text. */
  replaceFaces(text: string, show: (face: Face) => string): string {
    if (!this.isFace(text)) return text;
    return [...this.faces.values()].reduce((shown, face) => shown.replaceAll(markOf(face), () => show(face)), text);
  }

  /** Only a notice keeps its markup. */
  buildTextChat({ channel, content, name }: ChatRecord, isPost = false): string {
    const row = ChannelConfigLO.get(channel);
    if (!row?.canUseId) return '';
    const text = this.buildFace((isPost ? content : RichText.escape(content)).replaceAll(HIDDEN, ''));
    return row.moden.replace(/\$(name|chat)\$/g, (_, key) => (key === 'chat' ? text : RichText.escape(name || '系统')));
  }

  /** Masks forbidden words. What is never shown is removed first, or a forbidden word could hide behind it. */
  replaceMessage(text: string): string {
    const shown = text.replaceAll(HIDDEN, '').replace(FACE_CODE, (code) => (this.faces.has(code) ? code : ''));
    if (shown !== text) return this.replaceMessage(shown);
    const start = ChatMgr.getColor16(text) ? COLOR_PREFIX_LENGTH : 0;
    return text.slice(0, start) + WordFilter.replace(text.slice(start));
  }

  /** `other` is who is mentioned. False: it is too soon after the last words, and these haven't gone out. */
  sendChat(content: string, channel: number, other: Id | null = null): boolean {
    if (this.isCooling) {
      App.tips.toast('发言过快，请休息片刻后再继续');
      return false;
    }
    ChatNetCmd.ins.sendPost(channel, content, other);
    this.checkCooling(channel);
    return true;
  }

  at(player: Mentioned): void {
    this.updateModel(ChatMsg.AT, player);
  }

  private checkCooling(channel: number): void {
    const row = ChannelConfigLO.get(channel);
    if (!row) {
      App.log.error('ChatMgr.checkCooling ::: 找不到频道', channel);
      return;
    }
    this.isCooling = true;
    this.timer.once(Math.max(1, row.coolTime) * 1000, this, () => {
      this.isCooling = false;
    });
  }
}

function markOf({ id, faceImg }: Face): string {
  return `@face_$${id}_${faceImg}`;
}
