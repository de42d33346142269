import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { cardFace, drawFace, lookOfCard, SMALL_CARD_SIZE } from './cardFace';

const MartialArtsBaseItemH = bind(CBaseView, cardFace(SMALL_CARD_SIZE.w), SMALL_CARD_SIZE);

/** A small card without level and stars. */
@component('MartialArtsBaseItem')
export class MartialArtsBaseItem extends MartialArtsBaseItemH {
  setData(card: MartialArtsVoData): void {
    drawFace(this, lookOfCard(card));
  }
}
