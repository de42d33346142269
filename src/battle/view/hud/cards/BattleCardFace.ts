import { component } from '#engine/scene/ClassRegistry';
import { starQualityOf } from '#model/quality/starQualityOf';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { BattleMAInfoVo } from '../../../sim/data/BattleInitInfo';

export const CARD = { w: 136, h: 190 };
const NAME_SCALE = 0.66;

const BattleCardFaceH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 0, ...CARD }),
    qualityImg: image('', { x: 0, y: 0, ...CARD }),
    nameImg: image('', { x: 0, y: -71, scale: NAME_SCALE }),
    levelTF: label('', { x: 0, y: 74, size: 24, color: Look.paper, stroke: Look.ink }),
  },
  CARD,
);

/** The card of a martial art that somebody brings into a battle. */
@component('BattleCardFace')
export class BattleCardFace extends BattleCardFaceH {
  /** On a small card the name is written larger. */
  set nameScale(scale: number) {
    this.nameImg.node.scaleXY(NAME_SCALE * scale, NAME_SCALE * scale);
  }

  setBattleData(info: BattleMAInfoVo | null): void {
    const row = info && MartialArtsConfigLO.get(info.baseId);
    this.visible = !!row;
    if (!row) return;
    this.qualityImg.skin = starQualityOf(row.id, info.star ?? 0)?.icon_top ?? '';
    this.iconImg.skin = row.kapaiIcon;
    this.nameImg.skin = row.kapaiHNameIcon;
    this.levelTF.text = `${info.level ?? 1}级`;
  }
}
