import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import type { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';
import type { QualityRow } from '../../model/rows/rowTypes';
import { MartialArtsCreatStarComponent, starRowBox } from './MartialArtsCreatStarComponent';

const SIZE = { w: 104, h: 104 };
const STAR_SCALE = 0.6;

const MartialArtsDeployBaseCellH = bind(
  CBaseView,
  {
    qualityKImg: image('', { x: 0, y: 0, ...SIZE }),
    iconImg: image('', { x: 0, y: 0, ...SIZE }),
    typeImg: image('', { x: -36, y: 36, w: 32, h: 32 }),
    starBox: starRowBox({ x: 0, y: -38 }),
  },
  SIZE,
);

/** A martial art on a small square. */
@component('MartialArtsDeployBaseCell')
export class MartialArtsDeployBaseCell extends MartialArtsDeployBaseCellH {
  /** Empty without a card. */
  setData(card: MartialArtsVoData | undefined): void {
    if (card && !card.isRecover()) this.draw(card.baseLo, card.qualityLo, card.squareKapaiIcon(), card.star);
    else this.showAll(false);
  }

  /** A kind, with as many stars as its quality row stands for. */
  setLoData(kind: MartialArtsConfig, quality = kind.defaultQualityLo): void {
    this.draw(kind, quality, kind.squareIcon, quality?.id ?? 0);
  }

  private draw(kind: MartialArtsConfig, quality: QualityRow | undefined, art: string, star: number): void {
    this.showAll(true);
    this.qualityKImg.skin = quality?.icon_item ?? '';
    this.iconImg.skin = art;
    this.typeImg.skin = kind.typeLo?.minIcon ?? '';
    MartialArtsCreatStarComponent.creatStar(this.starBox, star, STAR_SCALE);
  }

  private showAll(isShown: boolean): void {
    for (const part of [this.qualityKImg, this.iconImg, this.typeImg, this.starBox]) part.visible = isShown;
  }
}
