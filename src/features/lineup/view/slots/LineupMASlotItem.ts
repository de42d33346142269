import { component } from '#engine/scene/ClassRegistry';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import { SMALL_CARD_SIZE as SIZE } from '#features/martialArts/view/cell/cardFace';
import { drawLevel } from '#features/martialArts/view/cell/drawLevel';
import { MartialArtsBaseItem } from '#features/martialArts/view/cell/MartialArtsBaseItem';
import { MartialArtsCreatStarComponent } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, view } from '#ui/layout/pieces';
import { LineupMgr } from '../../LineupMgr';
import { CARD_STAR_SCALE, cardLevel, cardStars, emptyPlace, lockMark, MIDDLE } from './pieces';

const LineupMASlotItemH = bind(
  CBaseView,
  {
    emptyBox: emptyPlace(SIZE),
    box: box(
      { ...MIDDLE, ...SIZE },
      { baseBox: view(() => MartialArtsBaseItem, MIDDLE), levelTF: cardLevel(), starBox: cardStars() },
    ),
    maskImg: lockMark(SIZE),
  },
  SIZE,
);

/** The place of a martial art. */
@component('LineupMASlotItem')
export class LineupMASlotItem extends LineupMASlotItemH {
  private card: MartialArtsVoData | undefined;

  set lock(isLocked: boolean) {
    this.maskImg.visible = isLocked;
  }

  setData(card: MartialArtsVoData | undefined): void {
    this.card = card;
    this.emptyBox.visible = !card;
    this.box.visible = !!card;
    if (!card) return;
    this.baseBox.setData(card);
    drawLevel(this.levelTF, card.effectiveLevel, card.canTogetherLevel);
    MartialArtsCreatStarComponent.creatStar(this.starBox, card.star, CARD_STAR_SCALE);
  }

  toggle(): void {
    if (this.card) LineupMgr.ins.lineupMA(this.card);
  }
}
