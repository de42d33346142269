import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsUtil } from '#features/martialArts/model/MartialArtsUtil';
import { type RefineMasterRow, refineMasterLevel } from '#features/martialArts/model/refineMaster';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, column, image, label, repeat, richText, scroll, spine, title } from '#ui/layout/pieces';
import { rateText } from '../view/equipTexts';
import { MartialArtsEquipRefineAttrItem } from '../view/MartialArtsEquipRefineAttrItem';

const MAX_PANEL_HEIGHT = 144;
const RATE_COLOR = '#7BFF6D';

const MartialArtsEquipRefineMasterUpWinH = bind(CBaseWin, {
  titleTF: title('强化大师'),
  levelBox: box(
    { w: 496, h: 160 },
    {
      glowSpine: spine('gongfazhuangbei_anniu', { x: 112, y: 0, play: 'loop', loop: true }),
      preLevelTF: title('', { x: -112, y: 0, size: 72, color: Look.fadedInk }),
      arrowImg: image('arrow', { x: -8, y: 0, w: 32, h: 40 }),
      curLevelTF: title('', { x: 112, y: 0, size: 112, color: Look.cinnabar }),
    },
  ),
  conTF: label('', { color: Look.fadedInk }),
  panel: scroll({ w: 496, h: 96 }, { attrBox: repeat(() => MartialArtsEquipRefineAttrItem, { w: 496, gap: 0 }) }),
  rateBox: backed(
    column({ w: 544, pad: 16 }, { rateDescHtml: richText('', { w: 496, align: 'center', color: Look.paper }) }),
    LookPicture.tips,
  ),
});

/** Celebrates a new level of a card's refine master. */
@component('MartialArtsEquipRefineMasterUpWin')
export class MartialArtsEquipRefineMasterUpWin extends MartialArtsEquipRefineMasterUpWinH {
  override stopPropagation = false;

  override onRefresh(before: RefineMasterRow | undefined, after: RefineMasterRow): void {
    this.preLevelTF.text = `${refineMasterLevel(before)}`;
    this.curLevelTF.text = `${after.level}`;
    this.conTF.text = `全身招式强化达到${after.id}级`;
    this.attrBox.show(MartialArtsUtil.attrAddValue(before?.fixedValues, after.fixedValues), (item, attr) =>
      item.setData(attr),
    );
    this.rateDescHtml.text = rateText(after.fixedValuesRate, RATE_COLOR);
    this.rateBox.visible = !!after.fixedValuesRate;
    fitScroll(this.node, this.panel, MAX_PANEL_HEIGHT);
  }
}
