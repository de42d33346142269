import { StringUtil } from '#framework/StringUtil';
import { BaseRankData } from './BaseRankData';
import type { RankEntry } from './records';

/** A ranking whose values are too long to be written out. */
export class DamageRankData extends BaseRankData {
  override getCustomValue(entry?: RankEntry): string {
    return StringUtil.num2Wan(entry?.value ?? 0);
  }
}
