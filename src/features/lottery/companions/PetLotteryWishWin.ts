import { component } from '#engine/scene/ClassRegistry';
import { CELL_SIZE } from '#features/martialArts/view/cell/cardFace';
import { MonthlyCardModule } from '#features/monthlyCard/MonthlyCardModule';
import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { PrivilegeType } from '#model/privilege/PrivilegeType';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, repeat, scroll, title } from '#ui/layout/pieces';
import { LotteryModule } from '../recruit/LotteryModule';
import { LotteryMsg } from '../recruit/LotteryMsg';
import { LotteryNetCmd } from '../recruit/LotteryNetCmd';
import { PetLotteryMgr } from '../recruit/pools/PetLotteryMgr';
import type { WishRow } from '../recruit/records';
import { wishedCompanion } from './companionCards';
import { PetLotteryInfoWin } from './PetLotteryInfoWin';
import { PetLotteryResultCard } from './PetLotteryResultCard';

const GAP = 12;
/** This many cards fit side by side. */
const IN_SIGHT = 3;

const PetLotteryWishWinH = bind(CBaseWin, {
  titleTF: title('心愿侠客'),
  hintTF: label('选一位心仪的侠客，再点一次可看详情', { color: Look.fadedInk }),
  panel: scroll(
    { horizontal: true, h: 232 },
    { contentBox: repeat(() => PetLotteryResultCard, { flow: 'row', h: 232, gap: GAP }) },
  ),
  descTF: label('激活月卡的心愿特权后，方可许愿', { color: Look.cinnabar }),
  activeBtn: button('前往激活', { main: true }),
});

export const mayWish = () => PrivilegeMgr.has(PrivilegeType.XIA_KE_XIN_YUAN);

/** The choice of the companion to wish for, which is a privilege of a monthly card. */
@component('PetLotteryWishWin')
export class PetLotteryWishWin extends PetLotteryWishWinH {
  private selected: WishRow | undefined;

  override regView(): void {
    this.regViewFun(LotteryModule.ins, LotteryMsg.LOTTERY_UPDATE, this.showChoice);
    this.regViewFun(MonthlyCardModule.ins, MonthlyCardModule.UPDATE_VIEW, this.showChoice);
  }

  override onShow(): void {
    const { pool } = PetLotteryMgr.ins;
    const { wish } = pool;
    const wishLos = pool.getWishLos();
    if (wishLos.length === 0) App.log.warn('没有配置心愿侠客');
    this.addClick(this.activeBtn, this.confirm);
    this.selected = wish ?? wishLos[0];
    this.showChoice();
    this.panel.horizontal = wishLos.length > IN_SIGHT;
    const index = wish ? wishLos.indexOf(wish) : 0;
    this.panel.scrollToOffset({ x: index * (CELL_SIZE.w + GAP), y: 0 });
  }

  private get isWished(): boolean {
    return this.selected === PetLotteryMgr.ins.pool.wish;
  }

  private showChoice(): void {
    this.contentBox.show(PetLotteryMgr.ins.pool.getWishLos(), (card, target) => {
      card.setLO(wishedCompanion(target), () => this.choose(target));
      card.node.setGray(target !== this.selected);
    });
    const isDone = mayWish() && this.isWished;
    this.descTF.visible = !mayWish();
    this.activeBtn.gray = isDone;
    if (mayWish()) this.activeBtn.text = isDone ? '已选择' : '确定';
    else this.activeBtn.text = '前往激活';
  }

  private choose(target: WishRow): void {
    if (target === this.selected) PetLotteryInfoWin.openUI(wishedCompanion(target));
    this.selected = target;
    this.showChoice();
  }

  private confirm(): void {
    if (!mayWish()) MainUIMgr.ins.openFun(UiId.CHARGE_CARD);
    else if (this.isWished) App.tips.toast('已选择');
    else if (this.selected) LotteryNetCmd.ins.wish(this.selected.id, false);
  }
}
