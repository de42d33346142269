import { component } from '#engine/scene/ClassRegistry';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { GuideMgr } from '#main/guides/GuideMgr';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import type { BannerColor } from '#model/cell/ActivityBanner';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { arrangeView, fitView } from '#ui/layout/bind';
import { MallModule } from '../MallModule';
import { MallMsg } from '../MallMsg';
import type { MallGroup } from '../mallRules';
import type { Mall } from '../records';
import type { MallShelf } from './MallShelf';
import { MallViewH } from './MallView.h';

const BANNER_COLORS: Readonly<Record<string, BannerColor>> = { SIX: 'purple', TWO: 'teal' };

/** The malls of one type: a tab for each, and the shelf of the chosen one. */
@component('MallView')
export class MallView extends MallViewH {
  private malls: readonly Mall[] = [];
  private mall: Mall | undefined;
  private shelf: MallShelf | undefined;

  override regView(): void {
    this.regViewFun(MallModule.ins, [MallMsg.MALL_CHANGE, MallMsg.MALL_ZERO_UPDATE], this.showGoods);
  }

  override onHide(): void {
    this.mall = undefined;
  }

  /** The shelf is chosen here, and stays while the player changes between these malls. */
  upView(mallId: string, malls: MallGroup): void {
    const mall = malls.find(({ id }) => id === mallId) ?? malls[0];
    this.malls = malls;
    this.mallTabs.array = malls.map(({ tabName }) => tabName);
    this.mallTabs.selectHandler = (index) => this.select(index);
    this.shelf = { SIX: this.sixShelf, TWO: this.twoShelf }[mall.uiType] ?? this.defaultShelf;
    for (const shelf of [this.defaultShelf, this.sixShelf, this.twoShelf]) shelf.visible = shelf === this.shelf;
    this.showMall(mall);
    if (mall.redPoint) RedPointMgr.ins.updateRedPoint(mall.redPoint, false);
  }

  getGoodsNodeById(goodsId: number | string) {
    return this.shelf?.getGoodsNode(goodsId);
  }

  private select(index: number): void {
    const mall = this.malls[index];
    if (mall && ConditionMgr.checkCondition(mall.lockKey, true)) this.showMall(mall);
    else if (this.mall) this.mallTabs.selectIndex = this.malls.indexOf(this.mall);
  }

  private showMall(mall: Mall): void {
    this.mall = mall;
    this.mallTabs.selectIndex = this.malls.indexOf(mall);
    const color = BANNER_COLORS[mall.uiType] ?? 'red';
    this.bannerView.show({ title: mall.tabName, slogan: mall.desc, color, emblem: mall.icon || 'shop' });
    void this.currencyBox.Show(mall.currencyTypes);
    this.refreshBar.visible = mall.refreshTimeId !== '';
    this.layOut();
    this.shelf?.onUpdate(mall);
    this.showGoods();
  }

  /** Gives the shelf what the visible parts leave of the height. */
  private layOut(): void {
    const { h } = this;
    fitView(this.node);
    this.h = h;
    arrangeView(this.node);
  }

  private showGoods(): void {
    const { mall } = this;
    if (!mall) return;
    if (!MallModule.ins.GetMallLogByMallId(mall.id)) MallModule.ins.reqBuyLog(mall.id);
    this.shelf?.updateTableList();
    this.refreshBar.setData(mall);
    GuideTriggerMgr.ins.upDis();
    GuideMgr.ins.delayUpDis();
  }
}
