// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, repeat, richText, scroll, view } from '#ui/layout/pieces';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsUpgradAttrItem } from '../../view/cell/MartialArtsUpgradAttrItem';
import { MartialArtsUpgradSkillItem } from '../../view/cell/MartialArtsUpgradSkillItem';
import { MartialArtsFeatureWin } from '../../view/MartialArtsFeatureWin';

const MartialArtsHandbookLevelViewH = bind(
  CBaseView,
  {
    attrBox: repeat(() => MartialArtsUpgradAttrItem, { flow: 'grid', w: 512, h: 96, columns: 2, gap: 0 }),
    lineImg: image('divider', { w: 560, h: 16, stretch: true }),
    descPanel: scroll({ live: true }, { descHtml: richText('', { w: 528 }) }),
    texingItem: view(() => MartialArtsUpgradSkillItem),
  },
  { w: 592, h: 400, gap: 8 },
);

/** The attributes, skills and features of a card that is only looked at. */
@component('MartialArtsHandbookLevelView')
export class MartialArtsHandbookLevelView extends MartialArtsHandbookLevelViewH {
  onUpdate(card: MartialArtsVoData): void {
    const { baseAttrs } = card.roleShowAttrs();
    this.descHtml.text = card.showSkillDesc();
    this.attrBox.show(baseAttrs, (item) => item.show());
    this.texingItem.visible = card.isHaveFeature();
    this.texingItem.dataSource = card.baseLo;
    this.texingItem.setFeatureData(() => MartialArtsFeatureWin.openUI(card));
  }
}
