import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeBar } from '#features/martialArts/view/MartialArtsTypeBar';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, image, label, list, row, stack, title, view } from '#ui/layout/pieces';
import { LotteryModule } from '../LotteryModule';
import { LotteryMsg } from '../LotteryMsg';
import { LotteryNetCmd } from '../LotteryNetCmd';
import { WishLotteryMgr } from '../pools/WishLotteryMgr';
import type { WishRow } from '../records';
import { WishLotteryChooseItem } from './WishLotteryChooseItem';

const WishLotteryChooseWinH = bind(CBaseWin, {
  titleTF: title('选择心愿'),
  wishBox: backed(
    row(
      { w: 560, pad: 16, gap: 32 },
      {
        slotBox: stack(
          {},
          { emptyImg: image('img_common_jh02', { w: 96, h: 96 }), chooseItem: view(() => WishLotteryChooseItem) },
        ),
        hintTF: label('从下方选一门功法为心愿，可随时更换。', { w: 304, wrap: true, color: Look.fadedInk }),
      },
    ),
    LookPicture.card,
  ),
  list: list(() => WishLotteryChooseItem, {
    grid: true,
    w: 504,
    fill: false,
    h: 520,
    gap: 24,
    empty: '暂无可选的功法',
  }),
  tabBox: view(() => MartialArtsTypeBar),
});

/** A tap on a martial art makes it the wish. */
@component('WishLotteryChooseWin')
export class WishLotteryChooseWin extends WishLotteryChooseWinH {
  private type = '';
  /** A choice is on its way. Until it is answered, a tap on the present wish takes it back. */
  private isAsked = false;

  static override openUI(type: string): void {
    if (WishLotteryMgr.ins.parser(type)) super.openUI(type);
  }

  override regView(): void {
    this.regViewFun(LotteryModule.ins, LotteryMsg.LOTTERY_UPDATE, this.showTargets);
  }

  override onRefresh(type: string): void {
    this.type = type;
    this.list.selectHandler = (index) => this.choose(this.list.getItem(index));
    this.tabBox.setData(WishLotteryMgr.ins.wishTargetMartialArtsTypes(type), () => this.showFromTop());
    this.showFromTop();
  }

  private showFromTop(): void {
    this.showTargets();
    this.list.scrollToTop();
  }

  private showTargets(): void {
    this.isAsked = false;
    const { wish } = WishLotteryMgr.ins.pool(this.type);
    this.chooseItem.visible = !!wish;
    this.emptyImg.visible = !wish;
    if (wish) this.chooseItem.setData(wish, false);
    this.list.array = WishLotteryMgr.ins.wishTargetLos(this.type, this.tabBox.selected);
  }

  private choose(target: WishRow): void {
    if (!WishLotteryMgr.ins.mayDraw(this.type)) {
      this.closeSelf();
      return;
    }
    if (target === WishLotteryMgr.ins.pool(this.type).wish && !this.isAsked) return;
    this.isAsked = true;
    LotteryNetCmd.ins.wish(target.id, false);
  }
}
