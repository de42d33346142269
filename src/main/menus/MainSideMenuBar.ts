// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { SdkFacade } from '#login/channel/SdkFacade';
import { CBaseView } from '#ui/base/CBaseView';
import { redKeyOf } from '#ui/frames/functionRed';
import { bind } from '#ui/layout/bind';
import { column } from '#ui/layout/pieces';
import { MainBtnReg } from '../buttons/MainBtnReg';
import { MenuButtons } from '../buttons/MenuButtons';
import { RedPointTreeReg } from '../opening/RedPointTreeReg';
import { type UiSetting, UiSettings } from '../opening/UiSettings';
import { UiSettingType } from '../opening/UiSettingType';
import { MenuEvents } from './MenuEvents';
import { foldButton } from './pieces';
import { sideBarRows } from './sideBarRows';

const UPDATE_DELAY_MS = 100;

/** A column of buttons. `place` is its number, counted from the edge. */
const menuColumn = (place: number) => column({ w: 88, gap: 8, anchorY: 1, wright: place * 96, wtop: 96 });

const MainSideMenuBarH = bind(
  CBaseView,
  {
    btn: foldButton('礼遇', 'main_fold_right', { wright: 0, wtop: 0 }),
    outMenuNode: menuColumn(0),
    inMenuNode: menuColumn(1),
    overflowTwoMenuNode: menuColumn(2),
    overflowOneMenuNode: menuColumn(3),
  },
  { w: 376, h: 568 },
);

/**
 * The functions at the right edge, in columns of five that unfold sideways. It takes the same buttons as the right
 * `MainSideMenuView`, so a layout can have only one of the two.
 */
@component('MainSideMenuBar')
export class MainSideMenuBar extends MainSideMenuBarH {
  private isExpand = false;
  private readonly columns = {
    out: new MenuButtons(),
    in: new MenuButtons(),
    overflowTwo: new MenuButtons(),
    overflowOne: new MenuButtons(),
  };

  override onInit(): void {
    this.addClick(this.btn, this.toggle);
    this.redPoint.redId = RedPointId.MAIN_SIDE_RIGHT;
  }

  override regView(): void {
    MenuEvents.ins.watch(this, this.onUpdate);
  }

  override onShow(): void {
    this.refresh();
  }

  /** Refreshes after a short while, so that several events in a row cause one refresh. */
  onUpdate(): void {
    this.timer.once(UPDATE_DELAY_MS, this, this.refresh);
  }

  refresh(): void {
    const { columns, isExpand } = this;
    this.visible = !SdkFacade.checkFlag(ChannelFlag.SH_ON);
    const { outList, inList, overflow } = sideBarRows(shown(UiSettingType.RIGHT_OUT), shown(UiSettingType.RIGHT_IN));
    const folded = [...inList, ...overflow];
    columns.out.place(outList, this.outMenuNode);
    this.btn.visible = folded.length > 0;
    this.arrowImg.scaleX = isExpand ? -1 : 1;
    for (const node of [this.inMenuNode, this.overflowTwoMenuNode, this.overflowOneMenuNode]) node.visible = isExpand;
    if (isExpand) {
      columns.in.place(inList, this.inMenuNode);
      columns.overflowTwo.place(overflow.slice(0, 2), this.overflowTwoMenuNode);
      columns.overflowOne.place(overflow.slice(2), this.overflowOneMenuNode);
    }
    RedPointTreeReg.ins.registRedPoint(RedPointId.MAIN_SIDE_RIGHT, folded.map(redKeyOf));
    this.redPoint.updateShow();
  }

  private toggle(): void {
    this.isExpand = !this.isExpand;
    this.refresh();
  }
}

function shown(placement: UiSettingType): UiSetting[] {
  return UiSettings.getSorted(placement).filter(
    (row) => MainBtnReg.ins.isBtnEnable(row.id) && MainBtnReg.checkIsShow(row),
  );
}
