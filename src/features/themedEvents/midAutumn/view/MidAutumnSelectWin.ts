import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { watchActivities } from '#features/activity/watchActivities';
import { GrandChoiceItem, grandChoices } from '#features/lottery/common/GrandChoiceItem';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, list, title } from '#ui/layout/pieces';
import { type MidAutumnParser, type WishDay, WishState } from '../MidAutumnParser';

const MidAutumnSelectWinH = bind(CBaseWin, {
  titleTF: title('许下心愿'),
  descTF: label('每日一愿，许下便不可更改', { color: Look.fadedInk }),
  wishList: list(() => GrandChoiceItem, { grid: true, h: 328 }),
  checkBtn: button('确定', { main: true }),
});

/** Chooses what one day is to bring. */
@component('MidAutumnSelectWin')
export class MidAutumnSelectWin extends MidAutumnSelectWinH {
  private parser: MidAutumnParser | undefined;
  private day: WishDay | undefined;
  private selectedId = 0;

  static override openUI(parser: MidAutumnParser, day: WishDay): void {
    if (parser.isOpen()) super.openUI(parser, day);
  }

  override regView(): void {
    watchActivities(this, this.closeIfOver);
  }

  override onRefresh(parser: MidAutumnParser, day: WishDay): void {
    this.parser = parser;
    this.day = day;
    this.addClick(this.checkBtn, this.confirm);
    this.select(0);
  }

  private select(wishId: number): void {
    this.selectedId = wishId;
    this.wishList.array =
      this.day && grandChoices(this.parser?.getRewardsByConfigLo(this.day), wishId, (id) => this.select(id));
  }

  private confirm(): void {
    const { parser, day, selectedId } = this;
    if (!parser?.isOpen() || !day) return;
    if (!selectedId) {
      App.tips.toast('请选择奖励');
      return;
    }
    const close = this.closer();
    ActivityNetCmd.ins.operate(parser.activityId, day.id, selectedId, () => {
      App.tips.toast('选取成功');
      close();
    });
  }

  /** Closes when the event is over, or the day on which this could be wished for. */
  private closeIfOver(): void {
    const { parser, day } = this;
    if (!parser?.isOpen() || (day && parser.getState(day) !== WishState.WISHING)) this.closeSelf();
  }
}
