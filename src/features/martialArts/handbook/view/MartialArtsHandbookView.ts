import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { playOnce } from '#ui/spine/playOnce';
import { UIUtil } from '#ui/UIUtil';
import { MartialArtsSelectMgr } from '../../growth/MartialArtsSelectMgr';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsNetCmd } from '../../MartialArtsNetCmd';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { ALL } from '../../model/MartialArtsType';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';
import { MartialArtsBoundaryWin } from './MartialArtsBoundaryWin';
import type { MartialArtsHandbookQualityItem } from './MartialArtsHandbookQualityItem';
import { MartialArtsHandbookViewH } from './MartialArtsHandbookView.h';

/** The tab of the hub with every kind of martial art, and how far the collection has come. */
@component('MartialArtsHandbookView')
export class MartialArtsHandbookView extends MartialArtsHandbookViewH {
  /** One for each group of the whole handbook, so that a filter makes no new cards. */
  private readonly groups: MartialArtsHandbookQualityItem[] = [];
  private shown: MartialArtsHandbookQualityItem[] = [];

  override regView(): void {
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_GET_OR_RECOVER, this.updateView);
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_HANDBOOK_UPDATE, this.updateView);
    followReconnection(this, this.updateView);
  }

  override onShow(): void {
    this.addClick(this.handbookBoundaryBtn, () => MartialArtsBoundaryWin.openUI());
    this.addClick(this.lotteryBtn, () => MainUIMgr.ins.openFun(UiId.MARTIAL_ARTS_LOTTERY_ENTER));
    this.addClick(this.onekeyBtn, this.raiseAll);
  }

  onUpdate(): void {
    this.lotteryBtn.visible = MainUIMgr.ins.checkFun(UiId.MARTIAL_ARTS_LOTTERY_ENTER, false);
    this.typeBar.setData(MartialArtsModule.ins.specialTypes(), () => this.showFromTop());
    this.showFromTop();
  }

  getOnekeyBtn(): Button {
    return this.onekeyBtn;
  }

  private showFromTop(): void {
    this.updateView();
    this.panel.scrollToTop();
  }

  private updateView(): void {
    if (!this.visible) return;
    this.drawHeader();
    this.drawGroups();
  }

  private drawHeader(): void {
    const model = MartialArtsModule.ins;
    const handbook = MartialArtsHandBookMgr.ins;
    const tier = handbook.galleryLo();
    const next = handbook.isLimit() ? undefined : tier;
    this.collectProTF.text = `收集进度：${model.haveMartialArtsCount()}/${model.handbookTotalNum()}`;
    this.handbookLvTF.text = next ? `武道${next.id - 1}阶` : (tier?.name ?? '');
    this.proTF.text = next ? `${handbook.handbookExp()}/${next.exp}` : '已满级';
    this.proBar.progress = next ? handbook.handbookExp() / next.exp : 1;
    this.handbookRewRedImg.visible = handbook.handbookTotalRed();
    this.onekeyBtn.visible = handbook.handbookOneKeyIsShow();
    this.onekeyBtn.text = handbook.handbookIsCanOneKeActivate() ? '一键激活' : '一键升级';
  }

  private drawGroups(): void {
    if (!this.panel.content) return;
    const filtered = MartialArtsSelectMgr.ins.handbookLos(this.typeBar.selected);
    const stars = MartialArtsSelectMgr.ins.handbookLos(ALL).map(({ defaultStar }) => defaultStar);
    this.shown = [];
    UIUtil.simpleReuse(
      this.panel.content,
      this.groups,
      this.itemPrefab,
      stars,
      (item: MartialArtsHandbookQualityItem) => {
        const group = filtered.find(({ defaultStar }) => defaultStar === item.dataSource);
        if (!group) return;
        item.setData(group);
        this.shown.push(item);
      },
    );
    for (const group of this.groups) group.visible = false;
    this.buildGroups();
  }

  /** One group after the other; making all cards at once would stall the screen. */
  private buildGroups(): void {
    for (const group of this.shown) {
      group.visible = true;
      if (group.placeCards()) continue;
      this.timer.frameOnce(1, this, this.buildGroups);
      return;
    }
  }

  private raiseAll(): void {
    const handbook = MartialArtsHandBookMgr.ins;
    const celebrate = this.celebrate.bind(this);
    if (handbook.handbookIsCanOneKeActivate()) MartialArtsNetCmd.ins.handbookActive(null, celebrate);
    else if (handbook.handbookIsCanOneKeyUpgrad()) MartialArtsNetCmd.ins.handbookUp(null, celebrate);
  }

  private celebrate(baseIds: readonly number[], isActivation: boolean): void {
    if (!this.isValid) return;
    for (const group of this.shown) group.handbookUpAni(baseIds, isActivation);
    void playOnce(this.burstSpine, 'tujian_jihuo', 'animation');
    void playOnce(this.petalSpine, 'tujian_huaban', 'animation');
  }
}
