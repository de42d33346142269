import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { bind } from '#ui/layout/bind';
import { box, row } from '#ui/layout/pieces';
import { drawOrBuy } from '../recruit/draws';
import type { DrawRow, LotteryResult } from '../recruit/records';
import { DrawResultScene, fillCards } from '../recruit/result/DrawResultScene';
import {
  BUTTON_ROW,
  CARD_AREA,
  fiveCards,
  listFive,
  oneCard,
  resultButtons,
  resultCover,
  resultHead,
  spotlight,
} from '../recruit/result/resultPieces';
import { splitRewards } from '../recruit/splitRewards';
import { nextCompanionRow } from './companionCards';
import { PetLotteryGetScene } from './PetLotteryGetScene';
import { PetLotteryResultCard } from './PetLotteryResultCard';

/** The pause between the last card and the first new companion. */
const GREETING_DELAY_MS = 500;

const CompanionResultSceneH = bind(DrawResultScene, {
  ...resultHead(),
  btnBox: row(BUTTON_ROW, resultButtons()),
});

/** The companions that a draw brought, what came with them, and the button that draws again. */
class CompanionResultScene extends CompanionResultSceneH {
  private row: DrawRow | undefined;

  override onRefresh({ rewardResult, showResult }: LotteryResult, row: DrawRow): void {
    const { cards } = this;
    const { fixed, drawn } = splitRewards(rewardResult, row);
    if ((showResult?.length ?? 0) > cards.length) {
      App.log.warn(`PetLotteryOneEffectScene:::UI不支持抽奖结果大于${cards.length}`);
    }
    this.timer.clear(PetLotteryGetScene, PetLotteryGetScene.delayShowPetGetScene);
    this.row = row;
    this.addClick(this.lotteryBtn, () => drawOrBuy(this.nextRow, showCompanions));
    this.showGift(fixed);
    this.deal(
      fillCards(cards, drawn.reverse(), (card, reward) => card.setData(reward)),
      'zhaoshi_up_card',
      () => this.timer.once(GREETING_DELAY_MS, PetLotteryGetScene, PetLotteryGetScene.delayShowPetGetScene),
    );
  }

  protected get cards(): PetLotteryResultCard[] {
    return [];
  }

  protected override showPrice(): void {
    this.lotteryBtn.show(this.nextRow, '再招');
  }

  /** The draw to repeat. One that a video paid for has no costs, and is followed by one that has. */
  private get nextRow(): DrawRow | undefined {
    return this.row?.costs ? this.row : nextCompanionRow();
  }
}

const card = () => PetLotteryResultCard;

/** The result of one draw. */
@component('PetLotteryOneEffectScene')
export class PetLotteryOneEffectScene extends bind(CompanionResultScene, {
  cardBox: box(CARD_AREA, { ...spotlight(), cardOne: oneCard(card) }),
  coverBox: resultCover(),
}) {
  protected override get cards(): PetLotteryResultCard[] {
    return [this.cardOne];
  }
}

/** The result of five draws. */
@component('PetLotteryFiveEffectScene')
export class PetLotteryFiveEffectScene extends bind(CompanionResultScene, {
  cardBox: box(CARD_AREA, fiveCards(card)),
  coverBox: resultCover(),
}) {
  protected override get cards(): PetLotteryResultCard[] {
    return listFive<PetLotteryResultCard>(this);
  }
}

/** Shows a result in the scene for its number of draws, in place of the result before it. */
export function showCompanions(result: LotteryResult, row: DrawRow): void {
  const isMany = row.actions > 1;
  const scene: typeof CompanionResultScene = isMany ? PetLotteryFiveEffectScene : PetLotteryOneEffectScene;
  const other = isMany ? PetLotteryOneEffectScene : PetLotteryFiveEffectScene;
  if (other.showing()) other.closeUI();
  scene.openUI(result, row);
}
