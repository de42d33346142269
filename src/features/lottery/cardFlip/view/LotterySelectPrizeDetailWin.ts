import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, richText, title } from '#ui/layout/pieces';
import { GrandChoiceItem, grandChoices } from '../../common/GrandChoiceItem';
import { openActivity } from '../../common/openActivity';
import { LotterySelectParser } from '../LotterySelectParser';
import { LotterySelectNextTurnItem, type TierPrizes } from './LotterySelectNextTurnItem';

const LotterySelectPrizeDetailWinH = bind(CBaseWin, {
  titleTF: title('选择大奖'),
  checkHtml: richText('本轮大奖', { w: 560, align: 'center' }),
  nowTurnList: list(() => GrandChoiceItem, { horizontal: true, h: 144 }),
  nextTF: label('各轮大奖一览', { color: Look.fadedInk }),
  nextList: list(() => LotterySelectNextTurnItem, { h: 376 }),
  checkBtn: button('确定', { main: true }),
});

/** Chooses the grand prize of this tier of the card flip, and shows those of all tiers. */
@component('LotterySelectPrizeDetailWin')
export class LotterySelectPrizeDetailWin extends LotterySelectPrizeDetailWinH {
  private selectedId = 0;

  override regView(): void {
    watchActivities(this, this.closeIfEnded);
  }

  override onShow(): void {
    const { parser } = this;
    if (!parser) return;
    this.addClick(this.checkBtn, this.confirm);
    this.select(parser.selectGrandId);
    this.nowTurnList.scrollTo(0);
    this.nextList.array = parser
      .getAllTurnRewards()
      .map(({ tier }): TierPrizes => ({ tier, prizes: parser.getTurnRewards(tier) }));
    this.nextList.scrollTo(parser.nextTier - 1);
  }

  private get parser(): LotterySelectParser | undefined {
    return openActivity(UiId.LOTTERY_SELECT, LotterySelectParser);
  }

  private closeIfEnded(): void {
    if (!this.parser) this.closeSelf();
  }

  private select(grandId: number): void {
    const { parser } = this;
    this.selectedId = grandId;
    this.checkHtml.text = `本轮大奖 <color=#D25C5C>${grandId ? 1 : 0}</color>/1`;
    this.nowTurnList.array = grandChoices(parser?.getLOs(true), grandId, (id) => this.select(id));
  }

  private confirm(): void {
    const { parser, selectedId } = this;
    if (!parser) return;
    const close = this.closer(() => this.selectedId);
    if (parser.isTopTier && parser.isGetGrand) App.tips.toast('已经抽取所有大奖，不能再进行选择');
    else if (!selectedId) App.tips.toast('请先选择一个大奖');
    else ActivityNetCmd.ins.operate(parser.activityId, `${selectedId}`, null, close);
  }
}
