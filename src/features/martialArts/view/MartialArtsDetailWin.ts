import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { layerAbove } from '#ui/layers/layerAbove';
import { type EnemyArt, MartialArtsOutSideVoData } from '../model/MartialArtsOutSideVoData';
import { MartialArtsConfig } from '../model/rows/MartialArtsConfig';
import { drawFace, lookOfKind } from './cell/cardFace';
import { drawSheet } from './cell/cardSheet';
import { MartialArtsDetailWinH } from './MartialArtsDetailWin.h';
import { MartialArtsFeatureWin } from './MartialArtsFeatureWin';

/** All about a martial art that the player need not own. */
@component('MartialArtsDetailWin')
export class MartialArtsDetailWin extends MartialArtsDetailWinH {
  /** A kind at its best, or else the art of an enemy. */
  static override openUI(
    kind: MartialArtsConfig | undefined,
    unit?: EnemyArt,
    layer: LayerTypeValue = LayerType.UI,
  ): void {
    if (kind) open(new MartialArtsOutSideVoData().setMaxLo(kind), layer);
    else if (unit && MartialArtsConfig.has(unit.baseId)) open(new MartialArtsOutSideVoData().setEnemyVo(unit), layer);
  }

  /** A kind as it is drawn, at its first star or at this one. */
  static openUI2(kind: MartialArtsConfig | undefined, star = -1, layer: LayerTypeValue = LayerType.UI): void {
    if (kind) open(new MartialArtsOutSideVoData().setMinLo(kind, star), layer);
  }

  override onRefresh(card: MartialArtsOutSideVoData): void {
    const { fight, baseAttrs } = card.roleShowAttrs();
    drawFace(this, lookOfKind(card.baseLo, card.qualityLo));
    drawSheet(this, card);
    this.fightTF.text = StringUtil.num2Wan8(fight);
    this.levelTF.text = `${card.level}/${card.levelLimit()}`;
    this.limitTF.visible = card.isLimit;
    this.attrBox.show(baseAttrs, (item) => item.show());
    this.featureItem.visible = card.isHaveFeature();
    this.featureItem.dataSource = card.baseLo;
    this.featureItem.setFeatureData(() => MartialArtsFeatureWin.openUI(card, layerAbove(this)));
    this.skillTF.text = card.showSkillDesc() || '暂无技能';
    this.descTF.text = card.baseLo.jhcwdes;
    this.panel.scrollToTop();
  }
}

function open(card: MartialArtsOutSideVoData, layer: LayerTypeValue): void {
  MartialArtsDetailWin.openOn(layer, card);
}
