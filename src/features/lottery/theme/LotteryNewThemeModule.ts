import { ActivityModule } from '#features/activity/ActivityModule';
import { MartialArtsMsg } from '#features/martialArts/MartialArtsMsg';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { App } from '#framework/App';
import { BaseModule } from '#framework/BaseModule';
import { MVCRegister } from '#framework/decorators';
import { UiId } from '#framework/UiId';
import { LotteryNewThemeModuleIdx } from '#net/protocol/LotteryNewThemeModuleIdx';
import { openActivity } from '../common/openActivity';
import { LotteryNewThemeMsg } from './LotteryNewThemeMsg';
import { LotteryNewThemeNetCmd } from './LotteryNewThemeNetCmd';
import { LotteryNewThemeParser } from './LotteryNewThemeParser';
import type { ThemeDrawn } from './records';

declare module '#framework/Modules' {
  interface Modules {
    LotteryNewThemeModule: LotteryNewThemeModule;
  }
}

const NOT_OPEN = '活动未开启';

/** Decides whether a themed draw may go out, and hands the replies to their activity. */
@MVCRegister('LotteryNewThemeModule')
export class LotteryNewThemeModule extends BaseModule {
  declare static readonly ins: LotteryNewThemeModule;
  static override readonly moduleId = LotteryNewThemeModuleIdx.MODULE;

  override onEnterGame(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateRed);
  }

  getParser(uiId: string): LotteryNewThemeParser | undefined {
    return openActivity(uiId, LotteryNewThemeParser);
  }

  lottery(uiId: string, times: number): void {
    const parser = this.getParser(uiId);
    if (!parser) App.tips.toast(NOT_OPEN);
    else if (!parser.isSelectGrand()) App.tips.toast('请先选择大奖');
    else if (parser.isFree(times) || parser.priceOf(times)?.isEnough(true, times)) {
      LotteryNewThemeNetCmd.ins.lottery(parser, times);
    }
  }

  selectGrandHandler(activityId: number, grandId: number): void {
    const parser = stillOpen(activityId);
    if (!parser) return;
    App.tips.toast('更换大奖成功');
    parser.selectGrandHandler(grandId);
    this.updateModel(LotteryNewThemeMsg.GRAND_CHANGE);
  }

  lotteryHandler(activityId: number, { addition }: ThemeDrawn): void {
    const parser = stillOpen(activityId);
    if (!parser) return;
    parser.lotteryHandler(addition);
    this.updateModel(LotteryNewThemeMsg.LOTTERY_UPDATE);
  }

  /** The up-star gifts go by the highest stars that the player has ever had. */
  private updateRed(): void {
    for (const parser of ActivityModule.ins.getActivitiesByClientType(UiId.THEME_FUND_GIFT)) parser.upDateRed();
  }
}

/** Says so when it is not. */
function stillOpen(activityId: number): LotteryNewThemeParser | undefined {
  const parser = ActivityModule.ins.getActivityVoById(activityId, LotteryNewThemeParser);
  if (parser?.isOpen()) return parser;
  App.tips.toast(NOT_OPEN);
  return undefined;
}
