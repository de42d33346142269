import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { grid, image, richText, scroll, template, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsUpgradAttrItem } from '../../view/cell/MartialArtsUpgradAttrItem';
import { MartialArtsUpgradSkillItem } from '../../view/cell/MartialArtsUpgradSkillItem';
import { MartialArtsFeatureWin } from '../../view/MartialArtsFeatureWin';

const MartialArtsHandbookLevelViewH = bind(
  CBaseView,
  {
    attrBox: grid({ w: 512, h: 96, columns: 2, gap: 0 }),
    lineImg: image('divider', { w: 560, h: 16, stretch: true }),
    descPanel: scroll({ live: true }, { descHtml: richText('', { w: 528 }) }),
    texingItem: view(() => MartialArtsUpgradSkillItem),
    attrPrefab: template(() => MartialArtsUpgradAttrItem),
  },
  { w: 592, h: 400, gap: 8 },
);

/** The attributes, skills and features of a card that is only looked at. */
@component('MartialArtsHandbookLevelView')
export class MartialArtsHandbookLevelView extends MartialArtsHandbookLevelViewH {
  private readonly attrItems: MartialArtsUpgradAttrItem[] = [];

  onUpdate(card: MartialArtsVoData): void {
    const { baseAttrs } = card.roleShowAttrs();
    this.descHtml.text = card.showSkillDesc();
    UIUtil.simpleReuse(this.attrBox, this.attrItems, this.attrPrefab, baseAttrs, (item: MartialArtsUpgradAttrItem) =>
      item.show(),
    );
    this.texingItem.visible = card.isHaveFeature();
    this.texingItem.dataSource = card.baseLo;
    this.texingItem.setFeatureData(() => MartialArtsFeatureWin.openUI(card));
  }
}
