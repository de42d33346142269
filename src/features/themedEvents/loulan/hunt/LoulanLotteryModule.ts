import { GrandLotteryModule } from '#features/lottery/grand/GrandLotteryModule';
import { MVCRegister } from '#framework/decorators';
import { LoulanLotteryModuleIdx } from '#net/protocol/LoulanLotteryModuleIdx';
import { LotteryGrandParser } from './LotteryGrandParser';
import { LoulanLotteryNetCmd } from './LoulanLotteryNetCmd';
import type { HuntInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    LoulanLotteryModule: LoulanLotteryModule;
  }
}

/** The treasure hunt. */
@MVCRegister('LoulanLotteryModule')
export class LoulanLotteryModule extends GrandLotteryModule<HuntInfo, LotteryGrandParser> {
  declare static readonly ins: LoulanLotteryModule;
  static override readonly moduleId = LoulanLotteryModuleIdx.MODULE;
  protected override readonly parserClass = LotteryGrandParser;
  override readonly verb = '寻宝';
  override readonly againVerb = '再寻';

  override selectGrand(activityId: number, grandId: number): boolean {
    return LoulanLotteryNetCmd.ins.selectGrand(activityId, grandId);
  }

  protected override draw(parser: LotteryGrandParser, times: number): void {
    LoulanLotteryNetCmd.ins.lottery(parser, times);
  }
}
