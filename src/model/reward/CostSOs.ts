import { type ByteReader, fieldClass } from '#tables/core/FieldClasses';
import { BaseSOs, readItems, type SOsSource } from './BaseSOs';
import { CostSO } from './CostSO';

declare module '#tables/core/FieldClasses' {
  interface FieldClasses {
    CostSOs: CostSOs;
  }
}

/** A price of several things. */
@fieldClass('CostSOs')
export class CostSOs extends BaseSOs<CostSO> {
  constructor(source?: SOsSource<CostSO>) {
    super(source, CostSO);
  }

  static byteParser(reader: ByteReader): CostSOs | undefined {
    const items = readItems(reader, CostSO);
    return items && new CostSOs(items);
  }

  static CreateSOs(source: SOsSource<CostSO>): CostSOs | undefined {
    return source ? new CostSOs(source) : undefined;
  }

  /** Stops at the first thing that is missing, so that only one window with help opens. */
  isEnough(showTip = false, times = 1): boolean {
    return this._items.every((item) => item.isEnough(showTip, times));
  }

  copy(): CostSOs {
    return new CostSOs([...this._items]);
  }
}
