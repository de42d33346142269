import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { EnemyArt } from '../../model/MartialArtsOutSideVoData';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';

const SIZE = { w: 80, h: 80 };

const MartialArtsSquareItemH = bind(
  CBaseView,
  { qualityKImg: image('', { x: 0, y: 0, ...SIZE }), iconImg: image('', { x: 0, y: 0, ...SIZE }) },
  SIZE,
);

/** The icon of a martial art on the colour of its star. */
@component('MartialArtsSquareItem')
export class MartialArtsSquareItem extends MartialArtsSquareItemH {
  declare dataSource: EnemyArt | undefined;
  private onTap: ((art: EnemyArt) => void) | undefined;

  override onShow(): void {
    this.addClick(this.node, this.tap, true);
  }

  override onHide(): void {
    this.onTap = undefined;
  }

  setData(card: MartialArtsVoData | undefined): void {
    if (card && !card.isRecover()) this.draw(card.qualityLo?.icon_item, card.squareKapaiIcon());
  }

  /** Stands for any card of that star. */
  setOneKeyData(star: number): void {
    const quality = MartialArtsStarQualityConfigLO.get(star);
    this.draw(quality?.icon_item, quality?.icon);
  }

  /** Shows its `dataSource`, an art of somebody's lineup. */
  setBattleMAInfoVoData(onTap?: (art: EnemyArt) => void): void {
    this.onTap = onTap;
    if (!this.dataSource) return;
    const { baseId, star = 0 } = this.dataSource;
    this.draw(MartialArtsStarQualityConfigLO.get(star)?.icon_item, MartialArtsConfig.get(baseId)?.squareIcon);
  }

  private draw(ground = '', art = ''): void {
    this.qualityKImg.skin = ground;
    this.iconImg.skin = art;
  }

  private tap(): void {
    if (this.dataSource) this.onTap?.(this.dataSource);
  }
}
