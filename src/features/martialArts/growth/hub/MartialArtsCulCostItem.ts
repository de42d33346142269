import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image, repeat, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { CardPicks } from '../materials/CardPicks';
import type { CardCost } from '../materials/cardCosts';
import { UpStarCostSelection } from '../materials/UpStarCostSelection';
import { COST_SIZE, MartialArtsUpStarCostItem } from '../materials/view/MartialArtsUpStarCostItem';
import { MartialArtsUpStarCostsWin } from '../materials/view/MartialArtsUpStarCostsWin';
import { lookOfCost, lookOfOwned } from '../materials/view/materialFace';
import type { PlanEntry, StarPlan } from '../plans/starPlans';

/** A cell of the cost row: a cost, or the card that is raised. */
@component('MartialArtsCulUpstarCostItem')
export class MartialArtsCulUpstarCostItem extends MartialArtsUpStarCostItem {
  showCard(card: MartialArtsVoData, star: number): void {
    this.show({ ...lookOfOwned(card), star, typeIcon: '' }, { picked: 1, count: 1 });
  }
}

const MartialArtsCulCostItemH = bind(
  CBaseView,
  {
    curItem: view(() => MartialArtsCulUpstarCostItem),
    cellBox: repeat(() => MartialArtsCulUpstarCostItem, { flow: 'row', w: 216, h: COST_SIZE.h, gap: 8 }),
    arrowBox: box({ w: 24, h: 56 }, { arrowImg: image('arrow', { x: 0, y: 28, w: 24, h: 32 }) }),
    nextItem: view(() => MartialArtsCulUpstarCostItem),
  },
  { flow: 'row', gap: 8, h: COST_SIZE.h },
);

/** One star as a recipe: the card and its materials, and what they make. */
@component('MartialArtsCulCostItem')
export class MartialArtsCulCostItem extends MartialArtsCulCostItemH {
  setData(card: MartialArtsVoData, picks: CardPicks): void {
    picks.prune(card.starVo.upStarCosts);
    this.draw(card, (cell, cost) => cell.setData(cost, picks, () => this.setData(card, picks)));
  }

  setOneKeyData(entry: PlanEntry, plan: StarPlan, isEditable: boolean): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(entry.id);
    if (!card) return;
    this.draw(card, (cell, cost, index) => {
      const current = entry.picks[index] ?? new UpStarCostSelection();
      const onSelect = (selection: UpStarCostSelection) => {
        if (selection.size < current.size) App.tips.toast('消耗不足');
        else plan.replace(entry, index, selection);
        this.setOneKeyData(entry, plan, true);
        return selection.size >= current.size;
      };
      const edit = () =>
        MartialArtsUpStarCostsWin.openUI({ cost, current, exclusion: plan.reserved.copy().remove(current), onSelect });
      const state = { picked: current.size, count: cost.count, onTap: isEditable ? edit : undefined };
      cell.show(lookOfCost(cost, cost.star ? undefined : card.baseId), state);
    });
  }

  private draw(
    card: MartialArtsVoData,
    fill: (cell: MartialArtsCulUpstarCostItem, cost: CardCost, index: number) => void,
  ): void {
    this.curItem.showCard(card, card.star);
    this.nextItem.showCard(card, card.star + 1);
    this.cellBox.show(card.starVo.upStarCosts, fill);
  }
}
