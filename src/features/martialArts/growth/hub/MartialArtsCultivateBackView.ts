import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CostList } from '#model/cell/CostList';
import { MartialArtsRollbackConfigLO } from '#tables/martialArts/MartialArtsRollbackConfigLO';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, label, row, view } from '#ui/layout/pieces';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { MartialArtsDeployMgr } from '../../deploy/MartialArtsDeployMgr';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { ALL } from '../../model/MartialArtsType';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { canRollBack, MartialArtsOneKeyMgr } from '../MartialArtsOneKeyMgr';
import { HubTab } from './HubTab';
import { cardChooser, cardSlot, HUB_TAB, rewardPreview } from './hubPieces';
import type { CardMarks } from './MartialArtsCultivateItem';
import { rollbackRewards } from './rollbackRewards';

const MartialArtsCultivateBackViewH = bind(
  HubTab,
  {
    topBox: row({ gap: 16 }, { slotBox: cardSlot('请选择回退功法'), previewBox: rewardPreview('重置获得') }),
    descTF: label('', { color: Look.fadedInk, h: 32 }),
    ...cardChooser(),
    bottomBox: box(
      { w: 640, h: 80 },
      {
        costBox: view(() => CostList, { x: -216, y: 0 }),
        backBtn: button('回退', { x: 0, y: 0, main: true }),
      },
    ),
  },
  HUB_TAB,
);

const priceOf = (card: MartialArtsVoData | undefined) => card && MartialArtsRollbackConfigLO.get(card.star)?.costItems;
const isReady = (card: MartialArtsVoData | undefined) => !!card && canRollBack(card) && !card.isWear();

/** Takes a raised card back to how it was drawn, and returns what was put into it. */
@component('MartialArtsCultivateBackView')
export class MartialArtsCultivateBackView extends MartialArtsCultivateBackViewH {
  private selectedId: number | undefined;

  override onShow(): void {
    this.addClick(this.backBtn, this.rollBack);
  }

  protected override startOver(): void {
    this.selectedId = undefined;
    this.descTF.text = `只有${MartialArtsOneKeyMgr.ins.backDesc()}星的功法可进行回退`;
  }

  protected override draw(): void {
    const rules = MartialArtsOneKeyMgr.ins;
    const onlyIds = rules.backOnlyIds(this.typeBar.selected);
    const isLost = !this.card;
    if (isLost) this.selectedId = onlyIds[0] ?? rules.backOnlyIds(ALL)[0];
    const { card } = this;
    this.cardList.array = onlyIds;
    if (isLost) this.cardList.scrollTo(0);
    this.showCard(card);
    this.costBox.setCosts(priceOf(card));
    this.rewList.array = card ? rollbackRewards(card) : [];
    this.rewList.scrollTo(0);
    this.hintTF.visible = this.backBtn.gray = !card;
  }

  protected override marksOf(card: MartialArtsVoData): CardMarks {
    return { isSelected: card === this.card, isLocked: card.isWear() };
  }

  protected override tapCard(card: MartialArtsVoData): void {
    if (!card.isWear()) {
      this.select(card.onlyId);
      return;
    }
    const { selectedId } = this;
    ConfirmWin.openTips('功法上阵使用中，需下阵后才可回退，是否下阵？', () =>
      MartialArtsDeployMgr.ins.lineDownToOnlyId(card.onlyId, (onlyId) => {
        // Unless the player has chosen another one meanwhile.
        if (this.selectedId === selectedId) this.select(onlyId);
      }),
    );
  }

  private get card(): MartialArtsVoData | undefined {
    const card = this.cardOf(this.selectedId);
    return isReady(card) ? card : undefined;
  }

  private select(onlyId: number): void {
    if (onlyId === this.selectedId && this.baseItem.visible) return;
    this.selectedId = onlyId;
    this.refresh();
  }

  @ClickInterval(500)
  private rollBack(): void {
    // The player has chosen a card that is still coming off its slot. The one in view is not meant.
    if (MartialArtsNetCmd.ins.isRearming) return;
    const { card } = this;
    if (!card) App.tips.toast('请选择回退功法');
    else if (priceOf(card)?.isEnough(true) !== false) MartialArtsNetCmd.ins.maRollback([card.onlyId]);
  }
}
