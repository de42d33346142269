import type { Notice } from '#features/notice/records';
import { SingletonM } from '#framework/decorators';
import { FeatureEntries } from '#main/FeatureEntries';
import type { CBaseView } from '#ui/base/CBaseView';
import type { ChatEntry, ChatType } from './records';

declare module '#main/FeatureEntry' {
  interface Registries {
    chat: ChatReg;
  }
}

/** Stands in a line in place of the bubble, and has `CARD_SIZE`. One view shows many entries in turn. */
export interface ChatCard extends CBaseView {
  setData(entry: ChatEntry): void;
}

export interface ChatCardClass {
  new (): ChatCard;
  /** For the places that show a line without its card. */
  wordsOf?(entry: ChatEntry): string;
}

export const CARD_SIZE = { w: 424, h: 168 };

/** What the chat needs of the spars. */
export interface ChatSpar {
  /** The channel that has the button for a challenge. */
  readonly channelId: number;
  reqInitiateSpar(): void;
  onSparFinish(): void;
}

/** What features add to the chat, in the hook `chat` of their entry. */
@SingletonM
export class ChatReg {
  declare static readonly ins: ChatReg;

  spar: ChatSpar | undefined;
  private readonly cardsOfType = new Map<string | undefined, ChatCardClass>();
  private readonly cardsOfFlag = new Map<string, ChatCardClass>();
  private readonly claimants = new Map<number, (notice: Notice) => void>();

  constructor() {
    FeatureEntries.run('chat', this);
  }

  regCard(type: ChatType, card: ChatCardClass): void {
    this.cardsOfType.set(type, card);
  }

  /** For texts that hold this flag. */
  regFlagCard(flag: string, card: ChatCardClass): void {
    this.cardsOfFlag.set(flag, card);
  }

  /** These notices go to `onNotice` and nowhere else. */
  claimNotices(ids: readonly number[], onNotice: (notice: Notice) => void): void {
    for (const id of ids) this.claimants.set(id, onNotice);
  }

  claimantOf(noticeId: number): ((notice: Notice) => void) | undefined {
    return this.claimants.get(noticeId);
  }

  /** Without a card the entry is shown as text. */
  cardOf({ content, source }: ChatEntry): ChatCardClass | undefined {
    for (const [flag, card] of this.cardsOfFlag) if (content.includes(flag)) return card;
    return this.cardsOfType.get(source.type);
  }
}
