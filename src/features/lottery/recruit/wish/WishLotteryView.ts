import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import { LotteryEnterScene } from '../hub/LotteryEnterScene';
import type { LotteryPool } from '../pools/LotteryPool';
import { WishLotteryMgr } from '../pools/WishLotteryMgr';
import { fillCards } from '../result/DrawResultScene';
import { WishLotteryOddWin } from '../view/WishLotteryOddWin';
import { WishLotteryChooseWin } from './WishLotteryChooseWin';
import { WishLotteryViewH } from './WishLotteryView.h';

/** The pool in which one martial art can be wished for, after some draws. */
@component('WishLotteryView')
export class WishLotteryView extends WishLotteryViewH {
  private type: string | undefined;

  override onInit(): void {
    super.onInit();
    this.addClick(this.probablityBtn, () => this.type && WishLotteryOddWin.openUI(this.type));
    for (const button of [this.changeBtn, this.xyitemBtn]) this.addClick(button, this.chooseWish);
  }

  override onUpdate(): void {
    this.type = undefined;
    super.onUpdate();
  }

  protected override updateView(): void {
    const mgr = WishLotteryMgr.ins;
    if (!this.type || !mgr.parser(this.type)) this.type = mgr.lotteryType;
    if (!this.type) {
      this.timer.callLater(this, this.onEnded);
      return;
    }
    this.showPool(mgr.sourceOf(this.type), mgr.desc(this.type));
    this.showWish(mgr.pool(this.type));
  }

  protected override onEnded(): void {
    LotteryEnterScene.closeUI();
  }

  private showWish(pool: LotteryPool): void {
    const others = [this.wishOtherItem1, this.wishOtherItem2, this.wishOtherItem3, this.wishOtherItem4];
    fillCards(others, pool.wishbaseLo?.wishRews?.list ?? [], (item, { parser }) => item.setData(parser));
    this.wishItem.setData(pool.wish?.reward?.parser);
    const text = wishText(pool);
    this.wishDescHtml.text = text;
    this.wishDescBox.visible = text !== '';
    this.wishTipBox.visible = pool.unlockNum <= 0;
    this.wishTipTF.text = pool.wish ? '点击更换心愿' : '点击许下心愿';
    this.changeBtn.text = pool.wish ? '更换心愿' : '选择心愿';
  }

  private chooseWish(): void {
    if (!this.type) return;
    if (WishLotteryMgr.ins.pool(this.type).unlockNum > 0) App.tips.toast('心愿选择未解锁');
    else WishLotteryChooseWin.openUI(this.type);
  }
}

function wishText({ unlockNum, reDrawLotteryWishNum, wish }: LotteryPool): string {
  const { appendColor, appendOutline } = QualityTextUtil;
  const count = (draws: number) => appendColor(`${draws}`, '#21DE49');
  if (unlockNum > 0) return appendOutline(`再招募${count(unlockNum)}次开启心愿选择`, '#311C0D');
  const wished = wish?.reward?.parser;
  if (!wished) return '';
  const name = appendColor(wished.getName(), QualityTextUtil.getQuailtyColor(wished.quality));
  return appendOutline(`招募${count(reDrawLotteryWishNum)}次内必出${name}`, '#311C0D');
}
