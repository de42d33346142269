import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, tabs, title, view } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsZhaoshiMgr } from '../MartialArtsZhaoshiMgr';
import { MartialArtsZhaoshiMsg } from '../MartialArtsZhaoshiMsg';
import { type MoveWearers, ownWearers } from '../MoveWearers';
import { MartialArtsZhaoshiSelectItem } from './MartialArtsZhaoshiSelectItem';
import { MoveQualityBar } from './MoveQualityBar';

const WORN_TAB = 1;

const MartialArtsZhaoshiSelectWinH = bind(CBaseWin, {
  titleTF: title('选择心法'),
  wearTabs: tabs(['未穿戴', '已穿戴']),
  list: list(() => MartialArtsZhaoshiSelectItem, { h: 600, empty: '没有这样的心法，去领悟吧' }),
  qualityBar: view(() => MoveQualityBar),
});

/** The moves for a card's free slot: those that nobody wears, and those of other cards. */
@component('MartialArtsZhaoshiSelectWin')
export class MartialArtsZhaoshiSelectWin extends MartialArtsZhaoshiSelectWinH {
  protected readonly wearers: MoveWearers = ownWearers;
  private onlyId = 0;

  override regView(): void {
    this.regViewFun(MartialArtsZhaoshiMgr.ins, MartialArtsZhaoshiMsg.MARTIAL_ARTS_ZAHOSHI, this.updateView);
  }

  override onShow(): void {
    this.wearTabs.selectHandler = () => this.showFromTop();
    this.list.renderHandler = (item, index) => {
      const move = this.list.getItem(index);
      item.setData(move, this.wearers.wearerOf(move.baseId)?.name, () => this.choose(move.baseId));
    };
  }

  override onRefresh(onlyId: number): void {
    this.onlyId = onlyId;
    this.wearTabs.selectIndex = 0;
    this.qualityBar.setData(() => this.showFromTop());
    this.showFromTop();
  }

  getZhaoshiBtn(): Button | undefined {
    return itemInSight(this.list, 0)?.getComponent(MartialArtsZhaoshiSelectItem)?.sureBtn;
  }

  private showFromTop(): void {
    this.updateView();
    this.list.scrollTo(0);
  }

  protected updateView(): void {
    const { wearers } = this;
    if (!wearers.hasCard(this.onlyId)) {
      this.closeSelf();
      return;
    }
    this.list.array = wearers
      .zhaoshiWearOrNoBaseIds(this.wearTabs.selectIndex === WORN_TAB)
      .flatMap((baseId) => MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId) ?? [])
      .filter((move) => wearers.wearerOf(move.baseId)?.id !== this.onlyId && this.qualityBar.passes(move))
      .sort((a, b) => b.quality - a.quality);
  }

  private choose(baseId: number): void {
    const { wearers, onlyId } = this;
    if (!MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId) || !wearers.hasCard(onlyId) || !wearers.hasRoom(onlyId)) return;
    const wearer = wearers.wearerOf(baseId);
    const wear = () => wearers.use(baseId, onlyId, this.closer());
    if (wearer) ConfirmWin.openTips(`在${wearer.name}穿戴中，是否卸下并更换到当前武学`, wear);
    else wear();
  }
}
