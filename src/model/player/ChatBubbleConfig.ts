import { rowClass, rowOf } from '#tables/core/RowClasses';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    ChatBubbleConfigLO: ChatBubbleConfig;
  }
}

/** A bubble of chat lines; dress views ask all kinds for their `URL`. */
@rowClass('ChatBubbleConfigLO')
export class ChatBubbleConfig extends rowOf(ChatBubbleConfigLO) {
  get URL(): string {
    return this.url;
  }
}
