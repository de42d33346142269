import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import type { QualityRow } from '../../model/rows/rowTypes';
import { CELL_SIZE, cardFace, drawFace, lookOfKind } from './cardFace';

const MartialArtsItemH = bind(CBaseView, cardFace(CELL_SIZE.w), CELL_SIZE);

/** The bare picture of a card: no numbers, no skin, no camp. */
@component('MartialArtsItem')
export class MartialArtsItem extends MartialArtsItemH {
  setData(card: MartialArtsVoData | undefined): void {
    if (card && !card.isRecover()) this.setLotteryData(card.baseLo, card.qualityLo);
  }

  setLotteryData(kind: MartialArtsConfig | undefined, quality: QualityRow | undefined): void {
    if (kind && quality) drawFace(this, lookOfKind(kind, quality));
  }
}
