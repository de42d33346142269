import { component } from '#engine/scene/ClassRegistry';
import { ImmortalLevelConfigLO } from '#tables/immortal/ImmortalLevelConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { ImmortalNetCmd } from '../ImmortalNetCmd';
import type { ImmortalVoData } from '../ImmortalVoData';
import { ImmortalRewItem } from './ImmortalRewItem';

const MOST_SHOWN = 7;

/** The level rewards that wait, spread from the middle outwards. A tap on any of them draws all. */
@component('LevelRewardsView')
export class LevelRewardsView extends bind(CBaseView, {}, { w: 528, h: 80 }) {
  private readonly _itemList: ImmortalRewItem[] = [];
  /** The level rows that the items show. */
  private _itemRewIds: number[] = [];
  private immortal: ImmortalVoData | undefined;

  reset(): void {
    this._itemRewIds = [];
    for (const item of this._itemList) item.visible = false;
  }

  /** Adds the rewards that are not shown yet. */
  updateRew(immortal: ImmortalVoData, isArriving: boolean): void {
    const pending = immortal.canDrawLevelRew;
    this.immortal = immortal;
    if (this._itemRewIds.some((id) => !pending.includes(id))) this.reset();
    for (const id of pending) {
      const place = this._itemRewIds.length;
      if (place >= MOST_SHOWN || this._itemRewIds.includes(id)) continue;
      const item = this._itemList[place] ?? this.addItem();
      item.pos(((place % 2 === 1 ? -1 : 1) * Math.ceil(place / 2) * this.w) / (MOST_SHOWN - 1), 0);
      item.visible = true;
      item.show(ImmortalLevelConfigLO.get(id), isArriving);
      this.addClick(item, this.drawAll);
      this._itemRewIds.push(id);
    }
  }

  private addItem(): ImmortalRewItem {
    const item = createView(ImmortalRewItem, 'ImmortalRewItem');
    this.addChildLast(item);
    this._itemList.push(item);
    return item;
  }

  private drawAll(): void {
    const { immortal } = this;
    if (immortal?.levelRewRed) ImmortalNetCmd.ins.drawLevelReward(immortal.lo.id, immortal.canDrawLevelRewLv);
  }
}
