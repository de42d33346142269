import { type ByteReader, fieldClass } from '#tables/core/FieldClasses';
import { BaseSOs, readItems, type SOsSource } from './BaseSOs';
import { RewardSO } from './RewardSO';

declare module '#tables/core/FieldClasses' {
  interface FieldClasses {
    RewardSOs: RewardSOs;
  }
}

/** A prize of several things. */
@fieldClass('RewardSOs')
export class RewardSOs extends BaseSOs<RewardSO> {
  constructor(source?: SOsSource<RewardSO>) {
    super(source, RewardSO);
  }

  static byteParser(reader: ByteReader): RewardSOs | undefined {
    const items = readItems(reader, RewardSO);
    return items && new RewardSOs(items);
  }

  static CreateSOs(source: SOsSource<RewardSO>): RewardSOs | undefined {
    return source ? new RewardSOs(source) : undefined;
  }

  copy(): RewardSOs {
    return new RewardSOs([...this._items]);
  }
}
