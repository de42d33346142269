import { rowClass, rowOf } from '#tables/core/RowClasses';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    ChatBubbleConfigLO: ChatBubbleConfig;
  }
}

/** A bubble for chat lines. Its `URL` is there because dress views read that of every kind. */
@rowClass('ChatBubbleConfigLO')
export class ChatBubbleConfig extends rowOf(ChatBubbleConfigLO) {
  get URL(): string {
    return this.url;
  }
}
