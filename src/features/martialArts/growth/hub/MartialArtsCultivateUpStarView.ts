import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostList } from '#model/cell/CostList';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { MartialArtsValueConfigLO } from '#tables/martialArts/MartialArtsValueConfigLO';
import { bind } from '#ui/layout/bind';
import { button, column, redDot, row, view } from '#ui/layout/pieces';
import { ALL } from '../../model/MartialArtsType';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { canGainStar, MartialArtsOneKeyMgr } from '../MartialArtsOneKeyMgr';
import { CardPicks } from '../materials/CardPicks';
import { DEFAULT_STAR } from '../plans/Fodder';
import { MartialArtsCultivateNewOnekeyUpstarWin } from '../plans/view/MartialArtsCultivateNewOnekeyUpstarWin';
import { MartialArtsOneKeyUpStarWin } from '../plans/view/MartialArtsOneKeyUpStarWin';
import { HubTab } from './HubTab';
import { cardChooser, cardSlot, HUB_TAB } from './hubPieces';
import { MartialArtsCulCostItem } from './MartialArtsCulCostItem';
import type { CardMarks } from './MartialArtsCultivateItem';

const MartialArtsCultivateUpStarViewH = bind(
  HubTab,
  {
    topBox: row(
      { gap: 16 },
      {
        slotBox: cardSlot(''),
        recipeBox: column(
          { gap: 8, w: 472 },
          { costItem: view(() => MartialArtsCulCostItem), costBox: view(() => CostList) },
        ),
      },
    ),
    ...cardChooser(),
    bottomBox: row(
      { gap: 16 },
      {
        speedBtn: button('快速升星', { w: 184 }, { speedRedImg: redDot({ x: 80, y: 32 }) }),
        upstarBtn: button('升星', { main: true }),
        onekeyBtn: button('同名升星', { w: 184 }),
      },
    ),
  },
  HUB_TAB,
);

/** Raises any card of the collection by a star, and leads to the two ways of raising many. */
@component('MartialArtsCultivateUpStarView')
export class MartialArtsCultivateUpStarView extends MartialArtsCultivateUpStarViewH {
  /** Their owner is the selected card. */
  private picks = new CardPicks();

  override regView(): void {
    super.regView();
    // A new level may open the same-name up-star.
    followLevel(this, this.refresh);
    // Items can stand in for cards, and the quick way asks for money.
    followOwned(this, this.refresh);
  }

  override onShow(): void {
    this.addClick(this.upstarBtn, this.starUp);
    this.addClick(this.onekeyBtn, this.openSameName);
    this.addClick(this.speedBtn, () => MartialArtsOneKeyUpStarWin.openUI(true));
  }

  protected override startOver(): void {
    MartialArtsOneKeyMgr.ins.changeOneKeyUpEnterStarRed();
    this.picks = new CardPicks();
  }

  protected override draw(): void {
    const rules = MartialArtsOneKeyMgr.ins;
    const onlyIds = rules.upstarOnlyIds(this.typeBar.selected);
    const isLost = !this.card;
    const card = this.card ?? this.cardOf(onlyIds[0] ?? rules.upstarOnlyIds(ALL)[0]);
    if (!card) return;
    this.onekeyBtn.visible = ConditionMgr.checkCondition(MartialArtsValueConfigLO.ONE_KEY_UPGRAD_STAR_CONDITIONID);
    if (isLost) this.picks = card.starVo.oneKeyDefaultSelectCost();
    this.cardList.array = onlyIds;
    if (isLost) this.cardList.scrollTo(0);
    this.showCard(card);
    this.costItem.setData(card, this.picks);
    this.costBox.setCosts(card.starLo?.costs);
    this.speedRedImg.visible = rules.oneKeyUpStarRed(true);
  }

  protected override marksOf(card: MartialArtsVoData): CardMarks {
    return { isSelected: card.onlyId === this.picks.ownerId, isRed: card.starVo.starRed() };
  }

  protected override tapCard(card: MartialArtsVoData): void {
    if (card.onlyId === this.picks.ownerId) return;
    this.picks = card.starVo.oneKeyDefaultSelectCost();
    this.refresh();
  }

  /** The selected card, while it can gain a star. */
  private get card(): MartialArtsVoData | undefined {
    const card = this.cardOf(this.picks.ownerId);
    return card && canGainStar(card) ? card : undefined;
  }

  @ClickInterval(500)
  private starUp(): void {
    this.card?.starVo.starUp(this.picks);
    this.refresh();
  }

  private openSameName(): void {
    const { card } = this;
    if (!card) return;
    const limit = MartialArtsOneKeyMgr.ins.maxUpstarStar();
    if (card.star >= DEFAULT_STAR && card.star < limit) MartialArtsCultivateNewOnekeyUpstarWin.openUI(card.onlyId);
    else App.tips.toast(`星级在${DEFAULT_STAR}至${limit}之间可进行同名升星`);
  }
}
