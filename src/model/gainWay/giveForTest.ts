import { lateModel } from '../lateModel';
import type { BaseRewardParser } from '../reward/BaseRewardParser';

/** Debug builds only: a tap on a thing's name brings plenty of it. */
export function giveForTest(parser: BaseRewardParser | null): void {
  if (parser) lateModel('GmNetCmd')?.reward(parser.type, parser.code, 200);
}
