import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { scroll, template, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { MartialArtsStarCharacterDescItem } from '../../growth/star/starLines';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsUpgradSkillItem } from '../../view/cell/MartialArtsUpgradSkillItem';
import { MartialArtsFeatureWin } from '../../view/MartialArtsFeatureWin';

const MartialArtsHandbookStarViewH = bind(
  CBaseView,
  {
    skillItem: view(() => MartialArtsUpgradSkillItem),
    descPanel: scroll({ gap: 8 }),
    descPrefab: template(() => MartialArtsStarCharacterDescItem),
  },
  { flow: 'row', w: 560, h: 144, gap: 8 },
);

/** What the next star would bring a card that is only looked at. */
@component('MartialArtsHandbookStarView')
export class MartialArtsHandbookStarView extends MartialArtsHandbookStarViewH {
  private readonly lines: MartialArtsStarCharacterDescItem[] = [];

  onUpdate(card: MartialArtsVoData): void {
    this.skillItem.visible = card.isHaveFeature();
    this.skillItem.dataSource = card.baseLo;
    this.skillItem.setFeatureData(() => MartialArtsFeatureWin.openUI(card));
    fitView(this.node);
    this.descPanel.scrollToTop();
    if (!this.descPanel.content) return;
    UIUtil.simpleReuse(
      this.descPanel.content,
      this.lines,
      this.descPrefab,
      card.starVo.descList(),
      (line: MartialArtsStarCharacterDescItem) => line.setData(line.dataSource),
    );
  }
}
