import { ActivityModule } from '#features/activity/ActivityModule';
import { MartialArtsMsg } from '#features/martialArts/MartialArtsMsg';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MVCRegister } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import { LotteryNewThemeModuleIdx } from '#net/protocol/LotteryNewThemeModuleIdx';
import { GrandLotteryModule } from '../grand/GrandLotteryModule';
import { LotteryNewThemeNetCmd } from './LotteryNewThemeNetCmd';
import { LotteryNewThemeParser } from './LotteryNewThemeParser';
import type { ThemeInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    LotteryNewThemeModule: LotteryNewThemeModule;
  }
}

/** The lottery of a theme. */
@MVCRegister('LotteryNewThemeModule')
export class LotteryNewThemeModule extends GrandLotteryModule<ThemeInfo, LotteryNewThemeParser> {
  declare static readonly ins: LotteryNewThemeModule;
  static override readonly moduleId = LotteryNewThemeModuleIdx.MODULE;
  protected override readonly parserClass = LotteryNewThemeParser;
  override readonly verb = '参悟';
  override readonly againVerb = '再悟';

  override onEnterGame(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateRed);
  }

  override selectGrand(activityId: number, grandId: number): boolean {
    return LotteryNewThemeNetCmd.ins.selectGrand(activityId, grandId);
  }

  protected override draw(parser: LotteryNewThemeParser, times: number): void {
    LotteryNewThemeNetCmd.ins.lottery(parser, times);
  }

  /** The up-star gifts go by the highest stars that the player has ever had. */
  private updateRed(): void {
    for (const parser of ActivityModule.ins.getActivitiesByClientType(UiId.THEME_FUND_GIFT)) parser.upDateRed();
  }
}
