import { type ByteReader, fieldClass } from '#tables/core/FieldClasses';
import type { BaseRewardParser } from './BaseRewardParser';
import { BaseSO, clientParser, readSO, type SOSource } from './BaseSO';

declare module '#tables/core/FieldClasses' {
  interface FieldClasses {
    RewardSO: RewardSO;
  }
}

/** A reward from a table: a thing and an amount. */
@fieldClass('RewardSO')
export class RewardSO extends BaseSO {
  static byteParser(reader: ByteReader): RewardSO | undefined {
    return readSO(reader, () => new RewardSO());
  }

  static CreateSO(source: SOSource): RewardSO | undefined {
    return source ? new RewardSO(source) : undefined;
  }

  protected makeParser(): BaseRewardParser | undefined {
    return clientParser(this, false);
  }
}
