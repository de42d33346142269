import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';

/** Which card a card's scene shows, and through which list it steps: a type, `ALL`, `WEAR`, or none. */
export interface CardChoice {
  onlyId: number;
  type?: string;
}

/** Opens a card's scene on the stars when only they call for the player, else on its level. */
export function openCard(card: MartialArtsVoData, listType?: string): void {
  const choice: CardChoice = { onlyId: card.onlyId, type: listType };
  const isForStar = card.starVo.starRed() && !card.upgradVo.upgradRed() && !card.zhaoshiRed();
  if (isForStar) MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_UPSTAR, [1, choice]);
  else MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_UPGRAD, [0, choice]);
}
