import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import { CELL_SIZE } from '../../view/cell/cardFace';
import { MartialArtsCreatStarComponent, starRowBox } from '../../view/cell/MartialArtsCreatStarComponent';
import { MartialArtsItem } from '../../view/cell/MartialArtsItem';

const MartialArtsMutualismMemberItemH = bind(
  CBaseView,
  {
    baseItem: view(() => MartialArtsItem, { x: 0, y: 0 }),
    starBox: starRowBox({ x: 0, y: -50 }),
    coverImg: image('ui_mask', { x: 0, y: 0, w: CELL_SIZE.w - 4, h: CELL_SIZE.h - 4, stretch: true, alpha: 0.6 }),
  },
  CELL_SIZE,
);

/** A partner of a bond, with the stars of the player's best card of it; shaded without one. */
@component('MartialArtsMutualismMemberItem')
export class MartialArtsMutualismMemberItem extends MartialArtsMutualismMemberItemH {
  show(kind: MartialArtsConfig): void {
    const model = MartialArtsModule.ins;
    const stars = model.cardsOf(model.martialArtsOnlyIdsToBaseId(kind.id)).map(({ star }) => star);
    this.baseItem.setLotteryData(kind, kind.defaultQualityLo);
    this.coverImg.visible = stars.length === 0;
    MartialArtsCreatStarComponent.creatStar(this.starBox, Math.max(0, ...stars));
  }
}
