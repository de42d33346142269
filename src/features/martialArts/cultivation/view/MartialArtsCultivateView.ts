import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followOwned } from '#model/followOwned';
import { drawStep } from '#model/quality/growthPieces';
import { playOnce } from '#ui/spine/playOnce';
import { MartialArtsSelectMgr } from '../../growth/MartialArtsSelectMgr';
import { lookOfCost } from '../../growth/materials/view/materialFace';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { CultivationModule } from '../CultivationModule';
import { CultivationMsg } from '../CultivationMsg';
import { CultivationNetCmd } from '../CultivationNetCmd';
import { canWear, type MaterialSlot, needsNestedCompose } from '../MartialArtsCultivationOutsideVoData';
import { MartialArtsCultivateTierWin } from './MartialArtsCultivateTierWin';
import { MartialArtsCultivateViewH } from './MartialArtsCultivateView.h';
import { featureText, tierChanges } from './tierTexts';

/** The tab on which the selected card wears materials and rises in tier. */
@component('MartialArtsCultivateView')
export class MartialArtsCultivateView extends MartialArtsCultivateViewH {
  override regView(): void {
    this.regViewFun(CultivationModule.ins, Object.values(CultivationMsg), this.updateView);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    this.regViewFun(MartialArtsSelectMgr.ins, MartialArtsMsg.MARTIAL_ARTS_SELECT_CHANGE, this.updateView);
    followOwned(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.preViewBtn, this.openPreview);
    this.addClick(this.sureBtn, this.raiseTier);
  }

  onUpdate(): void {
    this.updateView();
    this.panel.scrollToTop();
  }

  getMaterialBtn(): Node | undefined {
    return this.slotThat(canWear);
  }

  getComposeMaterialBtn(): Node | undefined {
    return this.slotThat(needsNestedCompose);
  }

  private get card(): MartialArtsVoData | undefined {
    return MartialArtsSelectMgr.ins.cardOn(this);
  }

  private slotThat(passes: (slot: MaterialSlot) => boolean): Node | undefined {
    return this.costEnterBox.items.find((item) => passes(item.dataSource))?.coverBox;
  }

  private updateView(): void {
    const { card } = this;
    if (!card) return;
    const { tierLo: now, nextTierLo, minCultivateLo } = card.cultivationVo;
    const next = now ? nextTierLo : minCultivateLo;
    const feature = featureText(next ?? now);
    drawStep(this, `${now?.level ?? (next?.level ?? 1) - 1}重`, next && `${next.level}重`);
    this.limitBox.visible = !next;
    this.skillImg.visible = this.descHtml.visible = !!feature;
    this.descHtml.text = feature;
    this.attrBox.show(feature ? [] : tierChanges(now, next), (line, change) => line.changeRow.setData(change));
    this.drawCosts(card);
  }

  private drawCosts({ onlyId, baseId, cultivationVo: rules }: MartialArtsVoData): void {
    const tier = rules.openTierLo;
    const justWorn = CultivationModule.ins.getPlayAniCultivateIds();
    const { costIdentityAmount: count = 0, needStar: star = 0, upLevelCosts } = tier ?? {};
    this.costEnterBox.show(rules.slots, (slot) => slot.setData(onlyId, justWorn));
    this.copyItem.visible = count > 0;
    if (count > 0)
      this.copyItem.show(lookOfCost({ baseId, star, type: '', count }, baseId), {
        picked: rules.copiesToSpend().length,
        count,
      });
    this.costItem.visible = !!upLevelCosts;
    if (upLevelCosts) this.costItem.setCost(upLevelCosts);
    this.sureBtn.visible = !!tier;
    this.redImg.visible = rules.checkIsCanUpTier();
  }

  private openPreview(): void {
    if (this.card) MartialArtsCultivateTierWin.openUI(this.card.onlyId);
  }

  @ClickInterval(500)
  private raiseTier(): void {
    const { card } = this;
    const tier = card?.cultivationVo.openTierLo;
    if (!card || !tier) return;
    const copies = card.cultivationVo.copiesToSpend();
    if (!card.cultivationVo.isFilled()) App.tips.toast('潜修素材不足');
    else if (tier.upLevelCosts?.isEnough(true) === false) return;
    else if (copies.length < tier.costIdentityAmount) App.tips.toast('潜修材料不足');
    else
      CultivationNetCmd.ins.upTier(card.onlyId, copies.length > 0 ? copies : null, () => this.celebrate(card.onlyId));
  }

  private celebrate(onlyId: number): void {
    if (this.card?.onlyId !== onlyId) return;
    this.updateView();
    for (const line of this.attrBox.items) line.setPlayAni();
    this.curLvUiSpine.x = this.curBox.x;
    void playOnce(this.curLvUiSpine, 'wuxue_shengji', 'animation', () => {
      if (this.nextBox.visible) void playOnce(this.nextLcUiSpine, 'wuxue_shengji', 'animation');
    });
  }
}
