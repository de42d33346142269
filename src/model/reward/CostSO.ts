import { RegGlobalM } from '#framework/decorators';
import { type ByteReader, fieldClass } from '#tables/core/FieldClasses';
import type { BaseRewardParser } from './BaseRewardParser';
import { BaseSO, clientParser, readSO, type SOSource } from './BaseSO';

declare module '#tables/core/FieldClasses' {
  interface FieldClasses {
    CostSO: CostSO;
  }
}

/** A price from a table: a thing and an amount. */
@RegGlobalM('CostSO')
@fieldClass('CostSO')
export class CostSO extends BaseSO {
  static byteParser(reader: ByteReader): CostSO | undefined {
    return readSO(reader, () => new CostSO());
  }

  static CreateSO(source: SOSource): CostSO | undefined {
    return source ? new CostSO(source) : undefined;
  }

  protected makeParser(): BaseRewardParser | undefined {
    return clientParser(this, true);
  }
}
