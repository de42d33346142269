import { ActivityModule } from '#features/activity/ActivityModule';
import { App } from '#framework/App';
import { BaseModule } from '#framework/modules/BaseModule';
import { openActivity } from '../common/openActivity';
import { GrandLotteryMsg } from './GrandLotteryMsg';
import type { GrandLotteryParser } from './GrandLotteryParser';
import type { GrandDrawn, GrandInfo } from './records';

const NOT_OPEN = '活动未开启';

/** Decides whether a draw may go out, and hands the replies to their activity. */
export abstract class GrandLotteryModule<
  Info extends GrandInfo = GrandInfo,
  Parser extends GrandLotteryParser<Info> = GrandLotteryParser<Info>,
> extends BaseModule {
  protected abstract readonly parserClass: new () => Parser;
  /** The verb on the buttons: "参悟十次". */
  abstract readonly verb: string;
  /** The verb on the button below a result: "再悟十次". */
  abstract readonly againVerb: string;

  /** False while a draw or another choice is on its way. */
  abstract selectGrand(activityId: number, grandId: number): boolean;

  protected abstract draw(parser: Parser, times: number): void;

  getParser(uiId: string): Parser | undefined {
    return openActivity(uiId, this.parserClass);
  }

  lottery(uiId: string, times: number): void {
    const parser = this.getParser(uiId);
    if (!parser) App.tips.toast(NOT_OPEN);
    else if (!parser.isSelectGrand()) App.tips.toast('请先选择大奖');
    else if (parser.isFree(times) || parser.priceOf(times)?.isEnough(true, times)) this.draw(parser, times);
  }

  selectGrandHandler(activityId: number, grandId: number): void {
    const parser = this.stillOpen(activityId);
    if (!parser) return;
    App.tips.toast('更换大奖成功');
    parser.selectGrandHandler(grandId);
    this.updateModel(GrandLotteryMsg.GRAND_CHANGE);
  }

  lotteryHandler(activityId: number, { addition }: GrandDrawn<Info>): void {
    const parser = this.stillOpen(activityId);
    if (!parser) return;
    parser.lotteryHandler(addition);
    this.updateModel(GrandLotteryMsg.LOTTERY_UPDATE);
  }

  /** The activity while it is open; after its end the player is told so. */
  private stillOpen(activityId: number): Parser | undefined {
    const parser = ActivityModule.ins.getActivityVoById(activityId, this.parserClass);
    if (parser?.isOpen()) return parser;
    App.tips.toast(NOT_OPEN);
    return undefined;
  }
}
