import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { CBaseScene } from '#ui/base/CBaseScene';
import { TabContent } from '#ui/frames/TabContent';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { arrangeView, bind, fitView } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, closeButton, column, image, repeat, title } from '#ui/layout/pieces';
import type { BuildingPage } from '../../buildings/buildingStates';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InstallationType } from '../../buildings/InstallationType';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import { InstallationUIMgr } from '../../map/InstallationUIMgr';
import { PlantScene } from '../../plant/view/PlantScene';
import { type BuildingTab, getTemplates } from '../buildingTabs';
import { InsBuildSystemMainView } from './InsBuildSystemMainView';
import { InstallationTabItem } from './InstallationTabItem';

declare module '#model/openView' {
  interface Views {
    InsBuildUpgradMainScene: typeof InsBuildUpgradMainScene;
  }
}

/** From the middle of the screen to the sheet's upper edge: the building is seen above it. */
const ABOVE_MIDDLE = 190;

const InsBuildUpgradMainSceneH = bind(CBaseScene, {
  closeBox: box({ wleft: 0, wright: 0, wtop: 0, wbottom: 0 }),
  sheetBox: backed(
    column(
      { wleft: 4, wright: 4, wbottom: 0, w: 712, h: 640 + ABOVE_MIDDLE, pad: [88, 36, 32, 36], gap: 8 },
      {
        tabBox: repeat(() => InstallationTabItem, { flow: 'row', gap: 8, h: 72 }),
        viewBox: box({ grow: true, fill: true }),
        ribbonImg: image(LookPicture.ribbon, { wtop: -12, wcenterX: 0, w: 440, h: 88, stretch: true }),
        nameTF: title(' ', { wtop: 8, wcenterX: 0 }),
        closeBtn: closeButton({ wright: 0, wtop: -8 }),
      },
    ),
    LookPicture.window,
  ),
});

/** A building's window, below the building itself. */
@component('InsBuildUpgradMainScene')
export class InsBuildUpgradMainScene extends InsBuildUpgradMainSceneH {
  /** The map stays in sight. */
  override useSceneStack = false;
  private slot: InstallationVoData | undefined;
  private tabs: BuildingTab[] = [];
  private tab: BuildingTab | undefined;
  /** By the views' classes: they serve all buildings. */
  private readonly contents = new Map<BuildingTab['viewCls'], TabContent>();
  private onClosed: (() => unknown) | undefined;

  /** The player stays here, and hears at once what raising has brought. */
  override get holdsNews(): boolean {
    return false;
  }

  /** Closes it for something else that the valley shows: the map doesn't turn back to the building. */
  static giveWay(): void {
    const window = App.gui.getUI(InsBuildUpgradMainScene);
    if (window) window.slot = window.onClosed = undefined;
    InsBuildUpgradMainScene.closeUI();
  }

  override regView(): void {
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.showName);
  }

  /** `onShown` brings the building into sight. */
  override onShow(slot: InstallationVoData, page: BuildingPage, onShown?: () => void, onClosed?: () => unknown): void {
    this.setTap(() => this.goBack(), this.closeBtn);
    this.setTap(() => this.leave(), this.closeBox);
    // Otherwise a tap on the sheet would reach the valley behind it.
    this.setTap(undefined, this.sheetBox);
    InstallationUIMgr.ins.compelHideOrShow(true);
    this.slot = slot;
    this.onClosed = onClosed;
    this.tabs = getTemplates(slot);
    this.tabBox.visible = this.tabs.length > 1;
    this.showName();
    fitView(this.node);
    this.sheetBox.h = this.h / 2 + ABOVE_MIDDLE;
    arrangeView(this.node);
    void this.select(this.tabs[0], page);
    onShown?.();
  }

  override onHide(): void {
    for (const content of this.contents.values()) content.hide();
    if (this.slot) InstallationUIMgr.ins.local(this.slot);
    InstallationUIMgr.ins.compelHideOrShow(false);
    this.onClosed?.();
  }

  // For guides

  checkIsSelectTab(index: number): boolean {
    return this.tab !== undefined && this.tab === this.tabs[index];
  }

  getSelectTab(index: number): Node | undefined {
    return this.tabBox.items[index]?.node;
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }

  /** Nothing while another tab is seen. */
  get mainView(): InsBuildSystemMainView | undefined {
    const view = this.tab && this.contents.get(this.tab.viewCls)?.view;
    return view instanceof InsBuildSystemMainView ? view : undefined;
  }

  /** The first place for a companion; the way out when nobody is wanted. */
  getEnterBtn(): Node | Button | undefined {
    return this.slot?.isCanEnter() ? this.mainView?.getEnterBtn() : this.closeBtn;
  }

  private showName(): void {
    const { slot } = this;
    if (slot) this.nameTF.text = slot.isBuildComplete() ? `${slot.name} · ${slot.level}级` : slot.name;
  }

  private async select(tab: BuildingTab | undefined, page?: BuildingPage): Promise<void> {
    if (!tab) return;
    this.tab = tab;
    this.tabBox.show(this.tabs, (item, each) =>
      item.setData(each, each === tab, () => each !== this.tab && each.checkCanSelect(true) && void this.select(each)),
    );
    for (const [viewCls, content] of this.contents) if (viewCls !== tab.viewCls) content.hide();
    const content = this.contents.get(tab.viewCls) ?? new TabContent();
    this.contents.set(tab.viewCls, content);
    tab.viewAddtionData = [this.slot, page];
    await content.show(this.viewBox, tab);
    WindowMgr.ins.eventSelectViewEnd();
  }

  /** Called by a tap on the valley. The field's house leads back to the field. */
  private leave(): void {
    if (this.slot?.baseLo.clientType !== InstallationType.PLANT) {
      this.goBack();
      return;
    }
    this.onClosed = () => PlantScene.openUI();
    this.closeSelf();
  }

  /** Through the pages that the player has seen, then out. */
  private goBack(): void {
    if (!this.mainView?.goBack()) this.closeSelf();
  }
}
