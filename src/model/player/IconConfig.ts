import { rowClass, rowOf } from '#tables/core/RowClasses';
import { IconConfigLO } from '#tables/player/IconConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    IconConfigLO: IconConfig;
  }
}

/** A portrait of players. Its `URL` is there because dress views read that of every kind. */
@rowClass('IconConfigLO')
export class IconConfig extends rowOf(IconConfigLO) {
  get URL(): string {
    return this.url;
  }
}
