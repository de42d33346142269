import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import type { NodesOf } from '#ui/layout/Piece';
import { box, image, label, repeat } from '#ui/layout/pieces';
import type { MartialArtsCampConfig } from '../../model/rows/MartialArtsCampConfig';
import type { CampLevelRow } from '../../model/rows/rowTypes';
import { type CampAttrRow, shownValues } from '../campRows';

export const PANEL_SIZE = { w: 640, h: 344 };

const MartialArtsGoodOrEvilTypeAttrItemH = bind(
  CBaseView,
  { attrTF: label('', { x: -140, y: 0, align: 'left' }) },
  { w: 288, h: 36 },
);

/** One attribute that a step of a camp gives. */
@component('MartialArtsGoodOrEvilTypeAttrItem')
class MartialArtsGoodOrEvilTypeAttrItem extends MartialArtsGoodOrEvilTypeAttrItemH {
  setData(attr: AttrValue, color: string): void {
    this.attrTF.text = AttributeMgr.getAlterTrans(attr).slice(0, 2).join('：');
    this.attrTF.fontColor = color;
  }
}

/** What the two panels of the camp tab have alike: a ground, a title, the way to all levels, and attributes. */
export function campPanel() {
  return {
    bgImg: image('', { x: 0, y: 0, ...PANEL_SIZE, stretch: true }),
    nameTF: label('', { x: -288, y: 132, size: 28, align: 'left' }),
    moreBtn: box({ x: 184, y: 132, w: 104, h: 72 }, { moreTF: label('详情 ›', { x: 0, y: 0 }) }),
    attrBox: repeat(() => MartialArtsGoodOrEvilTypeAttrItem, {
      flow: 'grid',
      columns: 2,
      justify: 'start',
      gap: 0,
      x: 0,
      y: 80,
      w: 584,
      h: 48,
    }),
  };
}

/** Says whether the panel lists what the card has, or what the next step brings. */
export function levelTitle(name: string, level: number, shown: CampAttrRow | CampLevelRow | undefined): string {
  const now = `${name} ${Math.max(0, level)}级`;
  return shown && shown.level > level ? `${now} → ${shown.level}级` : now;
}

export function drawCampPanel(
  panel: NodesOf<ReturnType<typeof campPanel>>,
  camp: MartialArtsCampConfig,
  lo: CampAttrRow | CampLevelRow | undefined,
): void {
  panel.moreTF.fontColor = camp.moreColor;
  panel.attrBox.show(shownValues(lo), (line, attr) => line.setData(attr, camp.skillColor));
}
