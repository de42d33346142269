import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { AutoBGAdapScript, BgAlign } from '#ui/widgets/AutoBGAdapScript';
import { VeinAttrWin } from '../bonus/VeinAttrWin';
import { VeinQJPointView } from '../bonus/VeinQJPointView';
import { VeinItemComposeWin } from '../compose/VeinItemComposeWin';
import type { VeinAcupointVo } from '../VeinAcupointVo';
import { VeinModule } from '../VeinModule';
import { VeinMsg } from '../VeinMsg';
import type { VeinVo } from '../VeinVo';
import type { VeinElixirItem } from './VeinElixirItem';
import { VeinMainViewH } from './VeinMainView.h';
import { VeinPlayerTopBar } from './VeinPlayerTopBar';
import type { VeinTabItem } from './VeinTabItem';

/** The meridians' scene: a tab for each, the chart of the selected one, and what can be done with an acupoint. */
@component('VeinMainView')
export class VeinMainView extends VeinMainViewH {
  private vein: VeinVo | undefined;
  private acupoint: VeinAcupointVo | undefined;

  override onInit(): void {
    this.bgImg.addComponent(AutoBGAdapScript).align = BgAlign.center;
    this.templateBox.onAcupointSelect = (acupoint) => this.selectAcupoint(acupoint);
  }

  override regView(): void {
    this.regViewFun(VeinModule.ins, [VeinMsg.CHONG_ACUPONIT, VeinMsg.TEMPER_VEIN_INFO], this.onUpdateInfo);
    this.regViewFun(VeinModule.ins, VeinMsg.VEIN_LOADED, this.onLoaded);
    followLevel(this, this.showOpenings);
    followOwned(this, this.showTabs);
  }

  override get newsBelow() {
    return this.tabPanel.node;
  }

  override onShow(): void {
    this.addClick(this.ciVeinBtn, () => VeinModule.ins.areBonusesOpen && VeinQJPointView.openUI());
    this.addClick(this.attrBtn, () => VeinAttrWin.openUI(UiId.VEIN, VeinModule.ins.getAttr()));
    this.addClick(this.composeBtn, () => VeinItemComposeWin.openUI());
    this.onVisible(true);
  }

  override onRefresh(): void {
    this.showOpenings();
    this.selectVein(shownVeins()[0]);
  }

  override onVisible(isVisible: boolean): void {
    if (isVisible) VeinPlayerTopBar.openUI(UiSettingLO.get(UiId.VEIN)?.currencyTypes);
    else VeinPlayerTopBar.closeUI();
  }

  override onHide(): void {
    this.onVisible(false);
    this.vein = this.acupoint = undefined;
  }

  getChongBtn(): Button {
    return this.operateView.chongAcupointsBtn;
  }

  getFirstVeinTab(veinId?: number): VeinTabItem | undefined {
    const tabs = this.tabContentBox.items;
    return tabs.find(({ vein }) => vein?.veinId === veinId) ?? tabs[0];
  }

  getFirstItemBox(): VeinElixirItem | undefined {
    return this.operateView.getFirstItemBox();
  }

  isCheckItemSelect(): boolean {
    return this.getFirstItemBox()?.selected ?? false;
  }

  private selectVein(vein: VeinVo | undefined): void {
    if (!vein || vein === this.vein) return;
    this.vein = vein;
    this.jumpAcupoint();
  }

  /** Selects the acupoint at which there is something to do. */
  private jumpAcupoint(): void {
    const { vein } = this;
    this.selectAcupoint(vein?.getCanChongAcupoint() ?? vein?.getCanWenyangAcupoint() ?? vein?.acupoints[0]);
  }

  private selectAcupoint(acupoint: VeinAcupointVo | undefined): void {
    const { vein } = this;
    if (!vein || !acupoint) return;
    this.acupoint = acupoint;
    this.showTabs();
    this.templateBox.setTemplate(vein, acupoint);
    this.veinStageTF.visible = vein.stage > 0;
    this.veinStageTF.text = `${vein.name}·${StringUtil.getChineseNum(vein.stage)}重`;
    this.operateView.setData(acupoint);
  }

  /** Shows what the player's level has opened. */
  private showOpenings(): void {
    this.ciVeinBtn.gray = !VeinModule.ins.areBonusesOpen;
    this.showTabs();
  }

  private showTabs(): void {
    this.tabContentBox.show(shownVeins(), (tab, vein) =>
      tab.setData(vein, vein === this.vein, () => this.selectVein(vein)),
    );
  }

  private onLoaded(): void {
    if (this.vein) this.selectAcupoint(this.acupoint);
    else this.onRefresh();
  }

  private onUpdateInfo(_event: string, hasRisen: boolean[] = []): void {
    const { acupoint } = this;
    if (hasRisen.includes(true)) this.templateBox.flash(acupoint);
    if (hasRisen.includes(true) && !acupoint?.canStrike && !acupoint?.canWarm) this.jumpAcupoint();
    else this.selectAcupoint(acupoint);
  }
}

function shownVeins(): VeinVo[] {
  return VeinModule.ins.veins.filter(({ config }) => ConditionMgr.checkShowCondition(config?.condition));
}
