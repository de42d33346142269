import { lateModel } from '../lateModel';
import type { BaseRewardParser } from '../reward/BaseRewardParser';

interface GameMaster {
  reward(type: string, code: number, amount: number): void;
}

/** Debug builds only: a tap on a thing's name brings plenty of it. */
export function giveForTest(parser: BaseRewardParser | null): void {
  if (parser) lateModel<GameMaster>('GmNetCmd')?.reward(parser.type, parser.code, 200);
}
