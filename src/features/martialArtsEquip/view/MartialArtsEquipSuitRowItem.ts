import { component } from '#engine/scene/ClassRegistry';
import { skillTexts } from '#model/tips/skillText';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { label, repeat, richText, row } from '#ui/layout/pieces';
import type { SuitRow } from '../model/equipRows';
import { ACTIVE_COLOR, INACTIVE_COLOR, rateText } from './equipTexts';
import { MartialArtsEquipDetailAttrItem } from './MartialArtsEquipDetailAttrItem';

const MartialArtsEquipSuitRowItemH = bind(
  CBaseView,
  {
    fixedBox: row(
      { w: 448, gap: 0, align: 'start', justify: 'start' },
      {
        numTF: label('', { w: 32, h: 36, align: 'left' }),
        attrBox: repeat(() => MartialArtsEquipDetailAttrItem, { w: 216, gap: 0 }),
      },
    ),
    skillHtml: richText('', { w: 448 }),
  },
  { w: 448, gap: 0, align: 'start' },
);

/** What a number of pieces of a suit give. */
@component('MartialArtsEquipSuitRowItem')
export class MartialArtsEquipSuitRowItem extends MartialArtsEquipSuitRowItemH {
  show({ num, fixedValues, fixedValuesRate, skillIds }: SuitRow, wornCount: number): void {
    const isActive = wornCount >= num;
    const color = isActive ? ACTIVE_COLOR : INACTIVE_COLOR;
    const text = [rateText(fixedValuesRate, color), skillTexts(skillIds)].filter(Boolean).join('\n');
    this.fixedBox.visible = !!fixedValues;
    this.numTF.text = `[${num}]`;
    this.numTF.fontColor = color;
    this.attrBox.show(fixedValues ?? [], (item, attr) => item.setEquipSuitData(attr, isActive));
    this.skillHtml.visible = !fixedValues || !!text;
    this.skillHtml.text = `<color=${color}>${fixedValues ? '' : `[${num}]`}${text}</color>`;
    fitView(this.node);
  }
}
