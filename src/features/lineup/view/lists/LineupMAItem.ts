import { component } from '#engine/scene/ClassRegistry';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import { SMALL_CARD_SIZE as SIZE } from '#features/martialArts/view/cell/cardFace';
import { drawLevel } from '#features/martialArts/view/cell/drawLevel';
import { MartialArtsBaseItem } from '#features/martialArts/view/cell/MartialArtsBaseItem';
import { MartialArtsCreatStarComponent } from '#features/martialArts/view/cell/MartialArtsCreatStarComponent';
import { MartialArtsUpgradStarScene } from '#features/martialArts/view/MartialArtsUpgradStarScene';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { box, image, view } from '#ui/layout/pieces';
import { LineupMgr } from '../../LineupMgr';
import { CARD_STAR_SCALE, cardLevel, cardStars, lineupNumberPicture, MIDDLE, shade } from '../slots/pieces';
import { onPress } from './onPress';

/** The number of a main card's lineup; an assist card, which may stand in several, has a seal there. */
const MARK = { x: -38, y: 22, w: 40, h: 40 };

const LineupMAItemH = bind(
  CBaseView,
  {
    baseBox: view(() => MartialArtsBaseItem, MIDDLE),
    levelTF: cardLevel(),
    starBox: cardStars(),
    maskImg: shade(SIZE),
    selectImg: box(
      { ...MIDDLE, ...SIZE },
      {
        frameImg: image(LookPicture.selected, { ...MIDDLE, w: SIZE.w + 12, h: SIZE.h + 12, stretch: true }),
        sealImg: image('seal_上阵', MARK),
      },
    ),
    posImg: image('', MARK),
  },
  SIZE,
);

/** Why a card can't be put into the current lineup. */
function objectionTo({ onlyId }: MartialArtsVoData): string | undefined {
  const manager = LineupMgr.ins;
  const position = manager.getMAPosition(onlyId);
  if (position > 0 && position !== manager.lineupType) return '已在其他阵容上阵';
  return manager.isSameTypeMartialArtsInLineup(onlyId) === onlyId ? undefined : '已存在同类武学';
}

/** A martial art to choose, with the number of the lineup that it stands in. A long press opens it. */
@component('LineupMAItem')
export class LineupMAItem extends LineupMAItemH {
  private card: MartialArtsVoData | undefined;

  override onInit(): void {
    onPress(
      this,
      () => this.toggle(),
      () => this.card && MartialArtsUpgradStarScene.openUI([0, { onlyId: this.card.onlyId }]),
    );
  }

  setData(card: MartialArtsVoData): void {
    const manager = LineupMgr.ins;
    const position = manager.getMAPosition(card.onlyId);
    this.card = card;
    this.selectImg.visible = position === manager.lineupType || manager.isAuxLineup(card.onlyId);
    this.sealImg.visible = position < 0;
    this.maskImg.visible = !!objectionTo(card);
    this.posImg.skin = position > 0 ? `${lineupNumberPicture(position)}_xiao` : '';
    this.baseBox.setData(card);
    drawLevel(this.levelTF, card.effectiveLevel, card.canTogetherLevel);
    MartialArtsCreatStarComponent.creatStar(this.starBox, card.star, CARD_STAR_SCALE);
  }

  private toggle(): void {
    if (!this.card) return;
    const objection = objectionTo(this.card);
    if (objection) App.tips.toast(objection);
    else LineupMgr.ins.lineupMA(this.card);
  }
}
