import { component } from '#engine/scene/ClassRegistry';
import { shuffled } from '#framework/core/numbers';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { bind } from '#ui/layout/bind';
import { box, row } from '#ui/layout/pieces';
import { type DrawSource, drawOrBuy } from '../draws';
import type { DrawRow, LotteryResult } from '../records';
import { splitRewards } from '../splitRewards';
import type { DrawButton, DrawPrice } from '../view/DrawButton';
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
  spotlight,
  tenCards,
} from './resultPieces';

export interface DrawnCards {
  /** Ten at most. */
  rewards: readonly RewardRecord[];
  /** The prize that all draws were for, if there is one. Less of the same can be a common prize. */
  grand?: Pick<RewardRecord, 'type' | 'code' | 'amount'> | undefined;
  /** What came beside the draws. */
  gift?: RewardRecord | undefined;
  /** What the button that draws again says before the number of draws. */
  verb: string;
  /** What drawing again costs now; left out where that is over. */
  nextPrice(): DrawPrice | undefined;
  drawAgain(): void;
}

/** What was drawn as cards, and the button that draws the same again. */
class ArtsResultScene extends DrawResultScene {
  declare lotteryBtn: DrawButton;
  private drawn: DrawnCards | undefined;

  override onRefresh(drawn: DrawnCards): void {
    const { rewards, grand, gift } = drawn;
    const isGrand = ({ type, code, amount }: RewardRecord) =>
      type === grand?.type && code === grand.code && amount >= grand.amount;
    this.drawn = drawn;
    this.addClick(this.lotteryBtn, () => this.drawn?.drawAgain());
    this.showGift(gift);
    // The server sends the guaranteed card in one place every time.
    const cards = fillCards(this.cards, shuffled(rewards), (card, reward) => card.setData(reward, isGrand(reward)));
    this.deal(cards, 'zhaoshi_up_card', () => MartialArtsGetJueXueScene.chackPopScene(rewards));
  }

  protected get cards(): HeroLotteryEffectItem[] {
    return [];
  }

  protected override showPrice(): void {
    if (this.drawn) this.lotteryBtn.show(this.drawn.nextPrice(), this.drawn.verb);
  }
}

const card = () => HeroLotteryEffectItem;

const foot = () => ({ btnBox: row(BUTTON_ROW, resultButtons()), coverBox: resultCover() });

/** The result of one draw. */
@component('HeroLotteryOneEffectScene', 'MartialArtsCampOneEffectScene', 'WishLotteryOneEffectScene')
export class HeroLotteryOneEffectScene extends bind(ArtsResultScene, {
  ...resultHead(),
  cardBox: box(CARD_AREA, { ...spotlight(), itemOne: oneCard(card) }),
  ...foot(),
}) {
  protected override get cards(): HeroLotteryEffectItem[] {
    return [this.itemOne];
  }
}

/** The result of five draws. */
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

/** The result of ten draws. */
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

const scenes = () => [HeroLotteryOneEffectScene, MartialArtsCampFiveEffectScene, HeroLotteryTenEffectScene] as const;

export const areCardsShown = () => scenes().some((scene) => scene.showing());

/** Shows cards in place of the result before them. */
export function showCards(drawn: DrawnCards): void {
  const [one, five, ten] = scenes();
  const count = drawn.rewards.length;
  const many: typeof ArtsResultScene = count > 5 ? ten : five;
  const scene = count > 1 ? many : one;
  for (const other of scenes()) if (other !== scene && other.showing()) other.closeUI();
  scene.openUI(drawn);
}

/** Shows the cards that a pool gave, with a button to draw again. The name is given. */
export function checkLotteryTips(source: DrawSource, { rewardResult }: LotteryResult, row: DrawRow): void {
  const { pool } = source;
  const { fixed, drawn } = splitRewards(rewardResult, row);
  const nextRow = () => (row.actions > 1 ? pool.manyLotteryLo : pool.nextRow());
  const showNext = (result: LotteryResult, nextRow: DrawRow) => checkLotteryTips(source, result, nextRow);
  showCards({
    rewards: drawn,
    gift: fixed,
    verb: '再抽',
    nextPrice: nextRow,
    drawAgain: () => source.mayDraw() && drawOrBuy(nextRow(), showNext, () => source.mayDraw()),
  });
}
