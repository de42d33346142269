import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { ClickInterval } from '#framework/time/ClickInterval';
import { stagePicture } from '#model/quality/stage';
import { CBaseView } from '#ui/base/CBaseView';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { arrangeView, bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, repeat, stack, view } from '#ui/layout/pieces';
import { BuildingPage } from '../../buildings/buildingStates';
import { InstallationModule } from '../../buildings/InstallationModule';
import { InstallationMsg } from '../../buildings/InstallationMsg';
import { InstallationNetCmd } from '../../buildings/InstallationNetCmd';
import { InstallationType } from '../../buildings/InstallationType';
import type { InstallationVoData } from '../../buildings/InstallationVoData';
import type { StaffPlace } from '../../buildings/Staff';
import { InsBuildSystemSettledPlayerStateItem } from '../../buildings/view/InsBuildSystemSettledPlayerStateItem';
import { InsBuildSystemPlantView } from '../../plant/view/InsBuildSystemPlantView';
import { InsBuildSystemDetailView } from './InsBuildSystemDetailView';
import { InsBuildSystemSettledView } from './InsBuildSystemSettledView';
import { InsBuildSystemUpgradView } from './InsBuildSystemUpgradView';

const PLACE_SCALE = 0.85;
const STAGE = { fill: true, h: 176 } as const;

const InsBuildSystemMainViewH = bind(
  CBaseView,
  {
    staffBox: stack(STAGE, {
      stageImg: image(stagePicture(2), { fill: true, stretch: true }),
      placeBox: repeat(() => InsBuildSystemSettledPlayerStateItem, {
        flow: 'row',
        x: 0,
        y: 16,
        w: 624,
        h: STAGE.h,
        gap: -16,
      }),
      plantEntries: view(() => InsBuildSystemPlantView, { x: 0, y: 12 }),
    }),
    pageBox: stack(
      { grow: true, fill: true },
      {
        detailView: view(() => InsBuildSystemDetailView, { fill: true }),
        upgradView: view(() => InsBuildSystemUpgradView, { fill: true }),
        settledView: view(() => InsBuildSystemSettledView, { fill: true }),
      },
    ),
  },
  { w: 640, h: 600, gap: 8 },
);

/** A building: who works in it, and one of three pages about it. */
@component('InsBuildSystemMainView')
export class InsBuildSystemMainView extends InsBuildSystemMainViewH {
  private slot: InstallationVoData | undefined;
  /** The pages that the player has opened one after the other. The last one is visible. */
  private visited: BuildingPage[] = [];

  override regView(): void {
    const { INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL } = InstallationMsg;
    this.regViewFun(InstallationModule.ins, [INSTALLATION_UPDATE_ENTER_LEAVE, INSTALLATION_UPDATE_LEVEL], this.redraw);
  }

  override onInit(): void {
    this.detailView.onUpgrade = () => this.show(BuildingPage.UPGRADE);
  }

  /** Without a `page` the player has come back from another tab, and sees the page that they left. */
  onUpdate(slot: InstallationVoData, page = this.page ?? BuildingPage.FURNITURE): void {
    this.slot = slot;
    this.visited = [];
    this.show(page);
  }

  show(page: BuildingPage): void {
    const { slot } = this;
    if (!slot) return;
    if (this.page !== page) this.visited.push(page);
    for (const [at, each] of this.pages.entries()) each.visible = at === page;
    this.layOut();
    this.pages[page]?.onUpdate(slot);
    this.redraw();
    this.timer.frameOnce(1, this, () => WindowMgr.ins.eventSelectViewEnd());
  }

  /** False when there is no page before this one. */
  goBack(): boolean {
    this.visited.pop();
    const { page } = this;
    if (page === undefined) return false;
    this.show(page);
    return true;
  }

  // For guides

  checkIsUpgradView(): boolean {
    return this.page === BuildingPage.UPGRADE;
  }

  checkIsEnterView(): boolean {
    return this.page === BuildingPage.STAFF;
  }

  getEnterBtn(): Node | undefined {
    return this.placeBox.items[0]?.clickBox;
  }

  getPetItemBtn(): Node | undefined {
    return this.checkIsEnterView() ? this.settledView.getItem() : undefined;
  }

  /** Only the first page has this button. */
  getUpgradPageBtn(): Node | undefined {
    return this.page === BuildingPage.FURNITURE ? this.detailView.upgradImg : undefined;
  }

  getUpgradBtn(): Button | undefined {
    return this.checkIsUpgradView() ? this.upgradView.getUpgradBtn() : undefined;
  }

  getUpgradSpeedBtn(): Button | undefined {
    return this.checkIsUpgradView() ? this.upgradView.getSpeedBtn() : undefined;
  }

  private get page(): BuildingPage | undefined {
    return this.visited.at(-1);
  }

  /** In the order of `BuildingPage`. */
  private get pages() {
    return [this.detailView, this.upgradView, this.settledView] as const;
  }

  /** The pages take what the upper part leaves, of the height that the window has given. */
  private layOut(): void {
    const { slot, h } = this;
    this.plantEntries.visible = slot?.baseLo.clientType === InstallationType.PLANT;
    this.staffBox.visible = this.plantEntries.visible || !!slot?.staff.enterLevelInfo().length;
    fitView(this.node);
    this.h = h;
    arrangeView(this.node);
  }

  private redraw(): void {
    const { slot } = this;
    if (!slot) return;
    this.placeBox.show(slot.staff.enterLevelInfo(), (item, place) => {
      item.scaleXY(PLACE_SCALE, PLACE_SCALE);
      item.nameTF.fontColor = Look.paper;
      item.setData(slot, place, () => this.onPlace(slot, place));
    });
  }

  /** Leads to the page of the companions. There a tap sends one away, but not the second of two quick taps. */
  @ClickInterval(300)
  private onPlace(slot: InstallationVoData, { index }: StaffPlace): void {
    if (!this.checkIsEnterView()) this.show(BuildingPage.STAFF);
    else if (slot.entryPetIds[index]) InstallationNetCmd.ins.leave(slot, index);
  }
}
