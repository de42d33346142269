import { component } from '#engine/scene/ClassRegistry';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { playOnce } from '#ui/spine/playOnce';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { GemstoneModule } from '../../model/GemstoneModule';
import { fullNameOf, type GemKind, type GemLevel } from '../../model/gemRows';
import type { GemstoneSelection } from '../../tips/MarGemstoneCostSelectTips';
import { MarGemstoneCostSelectTips } from '../../tips/MarGemstoneCostSelectTips';
import { GemSocket, LOCK, PLUS } from '../../view/GemSocket';
import { GemstoneCompsiteMgr } from '../GemstoneCompsiteMgr';

const ICON_SIZE = 100;
const colorOf = (isEnough: boolean) => (isEnough ? '#9BFF74' : '#FE8E8E');

/** One of the three things that go into a gem. */
@component('MartialArtsGemstoneUpCostItem')
export class MartialArtsGemstoneUpCostItem extends GemSocket {
  private isFilled = false;

  /** Without a cost the cell is locked. */
  setItemData(cost: BaseRewardParser | undefined, count: number): void {
    this.isFilled = !!cost;
    this.setTap(cost && (() => cost.clickHandler(this.node)));
    if (!cost) {
      this.showEmpty(LOCK);
      return;
    }
    const [owned, needed] = [cost.getTotalNum(), cost.amount * count];
    this.showThing(cost.getShowImg(ICON_SIZE, ICON_SIZE), cost.quality, cost.getName());
    this.showCount(owned, needed, colorOf(owned >= needed));
  }

  setOneData(row: GemLevel, { owned, count, isEnough }: { owned: number; count: number; isEnough: boolean }): void {
    this.isFilled = true;
    this.setTap(() => GemstoneCompsiteMgr.ins.gemstoneParser(row)?.clickHandler(this.node));
    this.showGem(row, fullNameOf(row));
    this.showCount(owned, count, colorOf(isEnough));
  }

  /** The player chooses a gem of this kind. */
  setDoubleData(kind: GemKind, selection: GemstoneSelection, onChange: () => void): void {
    this.isFilled = true;
    this.setTap(() => TipsMgr.show(this, MarGemstoneCostSelectTips, selection, kind, onChange));
    const gem = GemstoneModule.ins.stock.gemstoneVoToOnlyId(selection.selectCost.get(kind.type));
    if (gem) {
      this.showGem(gem.levelLo);
      this.showCount(`${selection.target.level}级`, `${gem.level}级`, colorOf(true));
    } else {
      this.showEmpty(PLUS);
      this.nameTF.text = kind.gemName;
    }
  }

  playAni(clip: string): void {
    if (this.isFilled) void playOnce(this.uiSpine, 'liupai_hecheng', clip);
  }
}
