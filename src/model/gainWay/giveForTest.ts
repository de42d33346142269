import { lateModel } from '../lateModel';
import type { BaseRewardParser } from '../reward/BaseRewardParser';

/** In debug builds, a tap on a thing's name gives the player plenty of it. */
export function giveForTest(parser: BaseRewardParser | null): void {
  if (parser) lateModel('GmNetCmd')?.reward(parser.type, parser.code, 200);
}
