import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { followReconnection } from '#login/account/followReconnection';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { fitView } from '#ui/layout/bind';
import { playOnce } from '#ui/spine/playOnce';
import { GemstoneMsg } from '../../GemstoneMsg';
import { GemstoneModule } from '../../model/GemstoneModule';
import type { StyleLevel } from '../../model/gemRows';
import { meditate } from '../meditate';
import { MartialArtsStyleUpgradWinH } from './MartialArtsStyleUpgradWin.h';

const levelText = (row: StyleLevel | undefined) => (row ? `${row.level}级` : '');

/** A card's style now and at its next level, and the button that leads there. */
@component('MartialArtsStyleUpgradWin')
export class MartialArtsStyleUpgradWin extends MartialArtsStyleUpgradWinH {
  private cardId = 0;

  override regView(): void {
    this.regViewFun(GemstoneModule.ins, GemstoneMsg.GEMSTONE_STYLE_UPDATE, this.updateView);
    followReconnection(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.upgradBtn, this.raise);
  }

  override onRefresh(cardId: number): void {
    this.cardId = cardId;
    this.updateView();
  }

  private updateView(): void {
    const model = GemstoneModule.ins;
    const info = model.gemstoneStyleInfo(this.cardId);
    const style = info && GemstoneStyleTypeConfigLO.get(info.baseId);
    if (!info || !style) return;
    const current = model.marStyleLO(this.cardId);
    const next = model.nextStyleLO(this.cardId);
    this.bannerImg.skin = style.upBannerIcon;
    this.iconImg.skin = style.icon;
    this.nameTF.text = style.name;
    this.descHtml.text = style.desc;
    this.curLevelTF.text = levelText(current);
    this.curDescHtml.text = current?.desc ?? '';
    this.activateDescTF.visible = !info.active;
    this.nextLevelTF.text = levelText(next);
    this.nextDescHtml.text = next?.desc ?? '';
    this.jianImg.visible = this.nextImg.visible = !!next;
    fitView(this.node);
    this.curPanel.scrollToTop();
    this.nextPanel.scrollToTop();
    this.showTerms(next, info.active);
  }

  private showTerms(next: StyleLevel | undefined, isActive: boolean): void {
    const isReached = GemstoneModule.ins.reaches(this.cardId, next);
    const lack = `注解总等级≥${next?.unlockLevel}${isActive ? '级后可继续升级' : '级后解锁'}`;
    const action = isActive ? '冥想升级' : '激活';
    this.costBox.setCosts(isReached ? next?.costItems : undefined);
    this.unlockTF.text = isReached ? '' : next ? lack : '已满级';
    this.upgradBtn.text = next ? action : '已满级';
    this.upgradBtn.gray = !isReached;
  }

  @ClickInterval(100)
  private raise(): void {
    meditate(this.cardId, () => {
      if (this.isValid) void playOnce(this.uiSpine, 'liupai_shengji', 'enter');
    });
  }
}
