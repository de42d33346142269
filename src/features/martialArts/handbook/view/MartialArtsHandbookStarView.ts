// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { repeat, scroll, view } from '#ui/layout/pieces';
import { MartialArtsStarCharacterDescItem } from '../../growth/star/starLines';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsUpgradSkillItem } from '../../view/cell/MartialArtsUpgradSkillItem';
import { MartialArtsFeatureWin } from '../../view/MartialArtsFeatureWin';

const MartialArtsHandbookStarViewH = bind(
  CBaseView,
  {
    skillItem: view(() => MartialArtsUpgradSkillItem),
    descPanel: scroll({ grow: true }, { lineBox: repeat(() => MartialArtsStarCharacterDescItem, { gap: 8 }) }),
  },
  { w: 568, h: 208, gap: 8 },
);

/** What the next star would bring a card that is only looked at. */
@component('MartialArtsHandbookStarView')
export class MartialArtsHandbookStarView extends MartialArtsHandbookStarViewH {
  onUpdate(card: MartialArtsVoData): void {
    this.skillItem.visible = card.isHaveFeature();
    this.skillItem.dataSource = card.baseLo;
    this.skillItem.setFeatureData(() => MartialArtsFeatureWin.openUI(card));
    fitView(this.node);
    this.descPanel.scrollToTop();
    this.lineBox.show(card.starVo.descList(), (line, desc) => line.setData(desc));
  }
}
