import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { MartialArtsEquipMsg as Msg } from '../MartialArtsEquipMsg';
import { MartialArtsEquipMgr } from '../model/MartialArtsEquipMgr';
import { MartialArtsEquipRefineView } from './MartialArtsEquipRefineView';
import { MartialArtsEquipUpQualityView } from './MartialArtsEquipUpQualityView';
import { MartialArtsEquipUpStageView } from './MartialArtsEquipUpStageView';

/** Raises the piece that `MartialArtsEquipMgr` has selected. Its tabs come and go with what that piece allows. */
@component('MartialArtsEquipScene')
export class MartialArtsEquipScene extends TabbedScene {
  private readonly tabs = [
    new TabData(UiId.MARTIAL_ARTS_EQUIP_REFINE, MartialArtsEquipRefineView),
    new TabData(UiId.MARTIAL_ARTS_EQUIP_UPSTAGE, MartialArtsEquipUpStageView),
    new TabData(UiId.MARTIAL_ARTS_EQUIP_UPQAULITY, MartialArtsEquipUpQualityView),
  ];
  /** The UI ids that could be selected when the tabs were last set. */
  private available = '';

  override regView(): void {
    this.regViewFun(
      MartialArtsEquipMgr.ins,
      [Msg.MARTIAL_ARTS_EQUIP_SELECT_CHANGE, Msg.MARTIAL_ARTS_EQUIP_UPSTAGE, Msg.MARTIAL_ARTS_EQUIP_UPQUALITY],
      this.updateTab,
    );
    followReconnection(this, this.updateTab);
  }

  /** The UI id of a tab, or nothing for the first. */
  override onRefresh(tab?: unknown): void {
    this.setTabs(openSelector(tab, ''));
  }

  private updateTab(): void {
    if (availableOf(this.shownTabs()) !== this.available) this.setTabs(this.comView.getCurTabData()?.uiId);
  }

  private setTabs(wanted: string | undefined): void {
    const tabs = this.shownTabs();
    const open = tabs.filter((tab) => tab.checkCanSelect());
    const selected = open.find(({ uiId }) => uiId === wanted) ?? open[0];
    this.available = availableOf(tabs);
    this.comView.setData(tabs, selected ? tabs.indexOf(selected) : 0, true);
  }

  private shownTabs(): TabData[] {
    const listed = UiSettingLO.get(UiId.MARTIAL_ARTS_EQUIP_ENTER)?.storageBoxData ?? [];
    return this.tabs.filter((tab) => listed.includes(tab.uiId) && isShow(tab) && tab.checkIsShow());
  }
}

function isShow({ uiId }: TabData): boolean {
  const piece = MartialArtsEquipMgr.ins.selectEquipVo;
  if (uiId === UiId.MARTIAL_ARTS_EQUIP_UPSTAGE) return !!piece?.curStageLo;
  return uiId === UiId.MARTIAL_ARTS_EQUIP_UPQAULITY ? !!piece?.isCanUpQuality() : !!piece;
}

function availableOf(tabs: readonly TabData[]): string {
  return tabs.map((tab) => `${tab.uiId}:${tab.checkCanSelect()}`).join();
}
