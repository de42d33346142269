import { rowClass, rowOf } from '#tables/core/RowClasses';
import { IconOutLineConfigLO } from '#tables/player/IconOutLineConfigLO';

declare module '#tables/core/RowClasses' {
  interface RowClasses {
    IconOutLineConfigLO: IconOutLineConfig;
  }
}

/** A frame for portraits. Its `URL` is there because dress views read that of every kind. */
@rowClass('IconOutLineConfigLO')
export class IconOutLineConfig extends rowOf(IconOutLineConfigLO) {
  get URL(): string {
    return this.url;
  }
}
