import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { RewardModel } from '#model/reward/RewardModel';
import { bind } from '#ui/layout/bind';
import { button, row } from '#ui/layout/pieces';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { canDecompose, MartialArtsOneKeyMgr } from '../MartialArtsOneKeyMgr';
import { HubTab } from './HubTab';
import { cardChooser, cardSlot, HUB_TAB, rewardPreview } from './hubPieces';
import type { CardMarks } from './MartialArtsCultivateItem';

const MartialArtsCultivateDecomposeViewH = bind(
  HubTab,
  {
    topBox: row({ gap: 16 }, { slotBox: cardSlot('请选择分解功法'), previewBox: rewardPreview('分解获得') }),
    ...cardChooser(),
    bottomBox: row(
      { gap: 16 },
      {
        cancleBtn: button('取消选择', { w: 184 }),
        sureBtn: button('分解', { main: true }),
        oneKeyBtn: button('一键选择', { w: 184 }),
      },
    ),
  },
  HUB_TAB,
);

/** Turns cards that are as they were drawn into materials. */
@component('MartialArtsCultivateDecomposeView')
export class MartialArtsCultivateDecomposeView extends MartialArtsCultivateDecomposeViewH {
  /** The selected cards, in the order of their selection. */
  private readonly selectedIds = new Set<number>();

  override onShow(): void {
    this.addClick(this.oneKeyBtn, this.chooseJunk);
    this.addClick(this.cancleBtn, this.chooseNone);
    this.addClick(this.sureBtn, this.decompose);
  }

  protected override startOver(): void {
    this.selectedIds.clear();
  }

  protected override draw(): void {
    const { cards } = this;
    this.cardList.array = MartialArtsOneKeyMgr.ins.decomposeOnlyIds(this.typeBar.selected);
    this.showCard(cards[0]);
    this.captionTF.text = cards.length > 0 ? `分解${cards.length}门功法获得` : '分解获得';
    this.rewList.array = RewardModel.ins.mergeReward(cards.flatMap((card) => card.baseLo.decomposeRewards?.list ?? []));
    this.hintTF.visible = this.sureBtn.gray = cards.length === 0;
  }

  protected override marksOf(card: MartialArtsVoData): CardMarks {
    return { isSelected: this.selectedIds.has(card.onlyId) };
  }

  protected override tapCard({ onlyId }: MartialArtsVoData): void {
    if (!this.selectedIds.delete(onlyId)) this.selectedIds.add(onlyId);
    this.refresh();
  }

  /** The selected cards that can still be decomposed. */
  private get cards(): MartialArtsVoData[] {
    return MartialArtsModule.ins.cardsOf([...this.selectedIds]).filter(canDecompose);
  }

  /** Takes only what is listed: the player may have filtered out what is to be kept. */
  private chooseJunk(): void {
    const before = this.selectedIds.size;
    const junk = MartialArtsOneKeyMgr.ins.onekeyChooseDecompose(this.typeBar.selected);
    for (const onlyId of junk) this.selectedIds.add(onlyId);
    if (this.selectedIds.size === before) App.tips.toast('没有可选择的功法');
    this.refresh();
  }

  private chooseNone(): void {
    this.selectedIds.clear();
    this.refresh();
  }

  @ClickInterval(500)
  private decompose(): void {
    const onlyIds = this.cards.map((card) => card.onlyId);
    if (onlyIds.length === 0) {
      App.tips.toast('请选择分解功法');
      return;
    }
    MartialArtsNetCmd.ins.maDecompose(onlyIds);
    this.cardList.scrollTo(0);
    this.rewList.scrollTo(0);
  }
}
