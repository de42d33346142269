import { rowClass, rowOf } from '#tables/core/RowClasses';
import { IconConfigLO } from '#tables/player/IconConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    IconConfigLO: IconConfig;
  }
}

/** A head of players; dress views ask all kinds for their `URL`. */
@rowClass('IconConfigLO')
export class IconConfig extends rowOf(IconConfigLO) {
  get URL(): string {
    return this.url;
  }
}
