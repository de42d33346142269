import { rowClass, rowOf } from '#tables/core/RowClasses';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    IconOutLineConfigLO: IconOutLineConfig;
  }
}

/** A frame of heads; dress views ask all kinds for their `URL`. */
@rowClass('IconOutLineConfigLO')
export class IconOutLineConfig extends rowOf(IconOutLineConfigLO) {
  get URL(): string {
    return this.url;
  }
}
