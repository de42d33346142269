import { component } from '#engine/scene/ClassRegistry';
import { nextRefineMaster, type RefineMasterRow, refineMasterLevel } from '#features/martialArts/model/refineMaster';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, repeat, richText, title } from '#ui/layout/pieces';
import { ACTIVE_COLOR, rateText } from '../view/equipTexts';
import { MartialArtsEquipMasterAttrItem } from './MartialArtsEquipMasterAttrItem';

const MartialArtsEquipDetailMasterItemH = bind(
  CBaseView,
  {
    levelTF: title('', { color: Look.ink }),
    descTF: label('', { w: 480, wrap: true, color: Look.cinnabar }),
    attrBox: repeat(() => MartialArtsEquipMasterAttrItem, { w: 480, gap: 0 }),
    rateDescHtml: richText('', { w: 480, align: 'center' }),
  },
  { frame: 'card', w: 544, gap: 8, pad: 24 },
);

/** One level of the refine master. */
@component('MartialArtsEquipDetailMasterItem')
export class MartialArtsEquipDetailMasterItem extends MartialArtsEquipDetailMasterItemH {
  /** The level that the card has; without one, what the first needs. */
  setData(master: RefineMasterRow | undefined): void {
    const need = master ? '' : `需要4个招式强化均达到${nextRefineMaster(master)?.id ?? 0}级\n才可激活强化大师`;
    this.draw(master, need, false);
  }

  setnextData(next: RefineMasterRow): void {
    this.draw(next, `全身招式强化达到${next.id}级`, true);
  }

  private draw(master: RefineMasterRow | undefined, condition: string, hasEffect: boolean): void {
    this.levelTF.text = `强化大师${refineMasterLevel(master)}级`;
    this.descTF.visible = !!condition;
    this.descTF.text = condition;
    this.attrBox.visible = this.rateDescHtml.visible = !!master;
    this.attrBox.show(master?.fixedValues ?? [], (item, attr) => item.setData(attr, hasEffect));
    this.rateDescHtml.text = rateText(master?.fixedValuesRate, ACTIVE_COLOR) || '暂无加成';
    fitView(this.node);
  }
}
