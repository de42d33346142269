import { component } from '#engine/scene/ClassRegistry';
import { hostSources } from '#framework/core/hostSources';
import { bind } from '#ui/layout/bind';
import { box, row } from '#ui/layout/pieces';
import { type DrawSource, drawOrBuy } from '../draws';
import type { DrawRow, LotteryResult } from '../records';
import type { DrawButton } from '../view/DrawButton';
import { DrawResultScene, fillCards } from './DrawResultScene';
import { HeroLotteryEffectItem } from './HeroLotteryEffectItem';
import { MartialArtsGetJueXueScene } from './MartialArtsGetJueXueScene';
import {
  BUTTON_ROW,
  CARD_AREA,
  fiveCards,
  listFive,
  listTen,
  oneCard,
  resultButtons,
  resultCover,
  resultHead,
  tenCards,
} from './resultPieces';

/** What a draw of martial arts brought, and the button that draws the same again. */
class ArtsResultScene extends DrawResultScene {
  declare lotteryBtn: DrawButton;
  private source: DrawSource | undefined;

  override onRefresh(source: DrawSource, { rewardResult }: LotteryResult): void {
    this.source = source;
    this.addClick(this.lotteryBtn, this.drawAgain);
    const rewards = rewardResult ?? [];
    const cards = fillCards(this.cards, this.isMany ? shuffled(rewards) : rewards, (card, each) => card.setData(each));
    this.deal(cards, 'zhaoshi_up_card', () => MartialArtsGetJueXueScene.chackPopScene(rewards));
  }

  protected get cards(): HeroLotteryEffectItem[] {
    return [];
  }

  protected override showPrice(): void {
    this.lotteryBtn.show(this.nextRow, '再抽');
  }

  private get isMany(): boolean {
    return this.cards.length > 1;
  }

  private get nextRow(): DrawRow | undefined {
    return this.isMany ? this.source?.pool.manyLotteryLo : this.source?.pool.nextRow();
  }

  private drawAgain(): void {
    const { source } = this;
    if (source?.mayDraw()) drawOrBuy(this.nextRow, (result, row) => checkLotteryTips(source, result, row));
  }
}

const card = () => HeroLotteryEffectItem;

const foot = () => ({ btnBox: row(BUTTON_ROW, resultButtons()), coverBox: resultCover() });

@component('HeroLotteryOneEffectScene', 'MartialArtsCampOneEffectScene', 'WishLotteryOneEffectScene')
export class HeroLotteryOneEffectScene extends bind(ArtsResultScene, {
  ...resultHead(),
  cardBox: box(CARD_AREA, { itemOne: oneCard(card) }),
  ...foot(),
}) {
  protected override get cards(): HeroLotteryEffectItem[] {
    return [this.itemOne];
  }
}

@component('MartialArtsCampFiveEffectScene')
export class MartialArtsCampFiveEffectScene extends bind(ArtsResultScene, {
  ...resultHead(),
  cardBox: box(CARD_AREA, fiveCards(card)),
  ...foot(),
}) {
  protected override get cards(): HeroLotteryEffectItem[] {
    return listFive<HeroLotteryEffectItem>(this);
  }
}

@component('HeroLotteryTenEffectScene', 'MartialArtsCampTenEffectScene', 'WishLotteryTenEffectScene')
export class HeroLotteryTenEffectScene extends bind(ArtsResultScene, {
  ...resultHead(),
  cardBox: box(CARD_AREA, tenCards(card)),
  ...foot(),
}) {
  protected override get cards(): HeroLotteryEffectItem[] {
    return listTen<HeroLotteryEffectItem>(this);
  }
}

/** Shows a result in the scene for its number of draws, in place of the result before it. */
export function checkLotteryTips(source: DrawSource, result: LotteryResult, { actions }: DrawRow): void {
  const many = actions === 5 ? MartialArtsCampFiveEffectScene : HeroLotteryTenEffectScene;
  const scene: typeof ArtsResultScene = actions === 1 ? HeroLotteryOneEffectScene : many;
  for (const other of [HeroLotteryOneEffectScene, MartialArtsCampFiveEffectScene, HeroLotteryTenEffectScene]) {
    if (other !== scene && other.showing()) other.closeUI();
  }
  scene.openUI(source, result);
}

/** The server sends the guaranteed card in one place every time. */
function shuffled<Entry>(entries: readonly Entry[]): Entry[] {
  return entries
    .map((entry) => ({ entry, lot: hostSources.random() }))
    .sort((a, b) => a.lot - b.lot)
    .map(({ entry }) => entry);
}
