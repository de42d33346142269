import { component } from '#engine/scene/ClassRegistry';
import { CARD_STAR_SCALE, cardLevel, cardStars, shade } from '#features/lineup/view/slots/pieces';
import { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import { SMALL_CARD_SIZE as SIZE } from '#features/martialArts/view/cell/cardFace';
import { MartialArtsBaseItem } from '#features/martialArts/view/cell/MartialArtsBaseItem';
import { MartialArtsCreatStarComponent } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import type { TowerArt } from '../../records';

const TeamTowerMartialSelectItemH = bind(
  CBaseView,
  {
    cardView: view(() => MartialArtsBaseItem, { x: 0, y: 0 }),
    levelTF: cardLevel(),
    starBox: cardStars(),
    maskImg: shade(SIZE),
    markImg: image('', { x: -36, y: 56, w: 44, h: 44 }),
  },
  SIZE,
);

/** A martial art of a member. */
@component('TeamTowerMartialSelectItem')
export class TeamTowerMartialSelectItem extends TeamTowerMartialSelectItemH {
  show({ id, baseId, level, star }: TowerArt, isChosen: boolean, isClosed: boolean, onTap: () => void): void {
    const record = { id: Number(id), baseId, level, star, stage: 0, tierLv: 1 };
    this.cardView.setData(MartialArtsVoData.creatVo(record));
    MartialArtsCreatStarComponent.creatStar(this.starBox, star, CARD_STAR_SCALE);
    this.levelTF.text = `${level}级`;
    this.maskImg.visible = isClosed;
    this.markImg.skin = isChosen ? 'seal_上阵' : isClosed ? 'cross' : '';
    this.setTap(onTap);
  }
}
