import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { UiId } from '#framework/UiId';
import { CBaseView } from '#ui/base/CBaseView';
import { redKeyOf } from '#ui/frames/functionRed';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, column, grid } from '#ui/layout/pieces';
import type { CommonCircleBtn } from '../buttons/CommonCircleBtn';
import { MainBtnStyle } from '../buttons/MainBtnStyle';
import { MenuButtons } from '../buttons/MenuButtons';
import { DRAWER_GRID, DRAWER_WIDTH } from '../buttons/pieces';
import { RedPointTreeReg } from '../opening/RedPointTreeReg';
import { UiSettings } from '../opening/UiSettings';
import { MORE_TYPE } from '../opening/UiSettingType';
import { TouchPassComp } from '../touch/TouchPassComp';
import { checkGuides } from './checkGuides';
import type { MainSideMenuView } from './MainSideMenuView';
import { MenuEvents } from './MenuEvents';
import { foldButton } from './pieces';
import { withoutInReview } from './withoutInReview';

/** The red point on the menu's button. It is lit by the functions in the menu, which is folded most of the time. */
const MORE_RED = 'MAIN_MORE';

const MainMoreMenuViewH = bind(
  CBaseView,
  {
    outsideBox: box({ sidedAlign: 0, visible: false }),
    sheetBox: box(
      { w: DRAWER_WIDTH, h: 0, wright: 8, wbottom: 320 },
      {
        menuRoot: backed(
          column(
            { x: 0, y: 0, w: DRAWER_WIDTH, anchorY: 0, pad: 24, live: true, visible: false },
            { btnRoot: grid({ ...DRAWER_GRID, justify: 'start' }) },
          ),
          LookPicture.tips,
        ),
      },
    ),
    switchBtn: foldButton('更多', 'main_more', { wright: 8, wbottom: 224 }),
  },
  { w: 720, h: 1280 },
);

/** The menu of functions that are needed now and then, on a sheet above its button. */
@component('MainMoreMenuView')
export class MainMoreMenuView extends MainMoreMenuViewH {
  /** The menus that fold when this one opens. */
  exclusiveViews: readonly MainSideMenuView[] = [];
  private readonly buttons = new MenuButtons(MainBtnStyle.MORE);

  get isShowMenu(): boolean {
    return this.menuRoot.visible;
  }

  override onInit(): void {
    this.addClick(this.switchBtn, () => this.showMenu(!this.isShowMenu));
    // A tap on one of the menu's buttons closes it, too.
    for (const node of [this.menuRoot, this.outsideBox])
      this.addListener(node, NodeEvent.TOUCH_END, () => this.showMenu(false));
    // A tap beside the sheet also reaches what lies there.
    this.outsideBox.addComponent(TouchPassComp);
    this.arrowImg.visible = false;
    RedPointTreeReg.ins.registRedPoint(MORE_RED, UiSettings.getByType(MORE_TYPE).map(redKeyOf));
    this.redPoint.redId = MORE_RED;
    this.redPoint.updateShow();
  }

  override regView(): void {
    MenuEvents.ins.watch(this, this.onChange);
  }

  override onShow(): void {
    this.refresh();
  }

  /** Updates the buttons. One that is added later goes to the end, so that the others keep their places. */
  refresh(): void {
    this.buttons.follow(withoutInReview(UiSettings.getSorted(MORE_TYPE), UiId.MALL_ENTER), this.btnRoot);
  }

  getSwitchBtn(): Button {
    return this.switchBtn;
  }

  getMenuBtn(uiId: string): CommonCircleBtn | undefined {
    return this.buttons.get(uiId);
  }

  private onChange(): void {
    if (this.isShowMenu) this.refresh();
  }

  private showMenu(isShown: boolean): void {
    if (isShown) for (const other of this.exclusiveViews) other.checkShowBg();
    this.menuRoot.visible = this.outsideBox.visible = isShown;
    this.onChange();
    checkGuides();
  }
}
