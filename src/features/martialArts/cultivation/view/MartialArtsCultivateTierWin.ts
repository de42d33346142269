import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import {
  backed,
  button,
  column,
  image,
  label,
  repeat,
  richText,
  scroll,
  spine,
  stack,
  title,
  view,
} from '#ui/layout/pieces';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { BonusGrid } from '../../view/cell/BonusGrid';
import { CultivationModule } from '../CultivationModule';
import { CultivationMsg } from '../CultivationMsg';
import { cultivatePoint, cultivateTotalAttrs, type TierRow, tierRow, tierRows } from '../cultivationLines';
import { MartialArtsCultivateResetWin } from './MartialArtsCultivateResetWin';
import { MartialArtsCultivateTierItem } from './MartialArtsCultivateTierItem';
import { featureText } from './tierTexts';

/** The milestones wind upwards: this far apart in height, and at these places across. */
const RISE = 72;
const SWINGS = [-176, 0, 176, 0];
const MARGIN = 80;
const SKY = { w: 560, h: 480 };

const MartialArtsCultivateTierWinH = bind(CBaseWin, {
  titleTF: title('潜修预览'),
  skyBox: stack(SKY, {
    skyImg: image('art_formation', SKY),
    bgSpine: spine('gongfajuexing_qianxiu_bj', { play: 'loop', loop: true }),
    orbPanel: scroll(
      { w: SKY.w, h: SKY.h - 24, live: true, grow: false, fill: false },
      { orbBox: repeat(() => MartialArtsCultivateTierItem, { flow: 'box', ...SKY }) },
    ),
  }),
  descBox: backed(
    column(
      { w: 544, pad: 16 },
      {
        descPanel: scroll({ h: 72, grow: false, live: true }, { descHtml: richText('', { w: 496, align: 'center' }) }),
      },
    ),
    LookPicture.card,
  ),
  attrTitleTF: label('', { size: 28, color: Look.cinnabar }),
  attrPanel: view(() => BonusGrid),
  resetBtn: button('重置'),
});

/** A card's whole line of cultivation: its milestones, its features, and what it has at the end. */
@component('MartialArtsCultivateTierWin')
export class MartialArtsCultivateTierWin extends MartialArtsCultivateTierWinH {
  private onlyId = 0;
  private selected: TierRow | undefined;

  override regView(): void {
    this.regViewFun(CultivationModule.ins, CultivationMsg.MATERIAL_UPDATE, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.resetBtn, this.openReset);
  }

  override onRefresh(onlyId: number): void {
    this.onlyId = onlyId;
    const { card } = this;
    if (!card) return;
    const { lineId } = card.cultivationVo;
    const tiers = tierRows(lineId);
    this.selected = tiers.filter(({ level, skillTag2Lv }) => skillTag2Lv && level <= card.tierLv).at(-1);
    this.attrTitleTF.text = `${tiers.at(-1)?.level ?? 0}重属性`;
    this.attrPanel.array = cultivateTotalAttrs(lineId);
    this.updateView();
    for (const orb of this.orbBox.items) if (orb.dataSource.skillTag2Lv) orb.playUpgradAni();
    this.descPanel.scrollToTop();
    this.timer.frameOnce(1, this, this.scrollToSelected);
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsModule.ins.martialArtsVoToOnlyId(this.onlyId);
  }

  private updateView(): void {
    const { card, selected } = this;
    if (!card) return;
    const { lineId } = card.cultivationVo;
    const { startLv, midLvs } = cultivatePoint(lineId);
    const tiers = midLvs.flatMap((level) => tierRow(lineId, level) ?? []);
    this.descHtml.text = featureText(selected) || '暂无特性提升';
    this.orbBox.h = 2 * MARGIN + (tiers.length - 1) * RISE;
    this.orbBox.show(tiers, (orb, tier, index) => {
      const fromLv = tiers[index - 1]?.level ?? startLv;
      orb.pos(SWINGS[index % SWINGS.length] ?? 0, MARGIN + index * RISE - this.orbBox.h / 2);
      orb.linkTo(this.orbBox.items[index - 1]);
      orb.setData({ selected, fromLv, tierLv: card.tierLv, onTap: () => this.select(tier) });
    });
  }

  private scrollToSelected(): void {
    const orb = this.orbBox.items.find(({ dataSource }) => dataSource === this.selected);
    this.orbPanel.scrollToBottom();
    if (orb) this.orbPanel.scrollIntoView(orb);
  }

  private select(tier: TierRow): void {
    if (!tier.skillTag2Lv) return;
    this.selected = tier;
    this.updateView();
    this.descPanel.scrollToTop();
  }

  private openReset(): void {
    if (this.card?.isNeverCultivate()) App.tips.toast('没有可重置的');
    else if (this.card) MartialArtsCultivateResetWin.openUI(this.onlyId);
  }
}
