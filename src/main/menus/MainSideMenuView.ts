import { Animation } from '#engine/animation/Animation';
import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import type { CommonCircleBtn } from '../buttons/CommonCircleBtn';
import { MainBtnReg } from '../buttons/MainBtnReg';
import { MenuButtons, orderButtons } from '../buttons/MenuButtons';
import { ROUND_BUTTON } from '../buttons/pieces';
import { type UiSetting, UiSettings } from '../opening/UiSettings';
import { UiSettingType } from '../opening/UiSettingType';
import { TouchPassComp } from '../touch/TouchPassComp';
import { checkGuides } from './checkGuides';
import { COLUMN_GAP, MainSideMenuViewH } from './MainSideMenuView.h';
import { MenuEvents } from './MenuEvents';
import { withoutInReview } from './withoutInReview';

const PITCH = ROUND_BUTTON.h + COLUMN_GAP;
/** Upper edge of the left column: below the fold button, or in its place. */
const LEFT_TOP = { belowPick: 330, alone: 246 };
/** Upper edge of the right column. Its fold button stands below the last button. */
const RIGHT_TOP = 112;
const MARGIN = 8;
/** Sorts the folded buttons behind all others. Larger than any `sort`. */
const ON_DEMAND_RANK = 1e9;

/** The round buttons along one edge: a column that is always visible, and further buttons that unfold. */
@component('MainSideMenuView')
export class MainSideMenuView extends MainSideMenuViewH {
  uiTypeOut = UiSettingType.RIGHT_OUT;
  uiTypeIn = UiSettingType.RIGHT_IN;
  /** True: the further buttons slide out in a drawer. False: they are added to the column. */
  isDrawer = false;
  /** The menus that fold when this one unfolds. */
  exclusiveViews: readonly MainSideMenuView[] = [];
  private isExpanded = false;
  private readonly outButtons = new MenuButtons();
  private readonly inButtons = new MenuButtons();

  private get isLeft(): boolean {
    return this.uiTypeIn === UiSettingType.LEFT_IN;
  }

  override onInit(): void {
    this.addClick(this.pickBtn, this.onPackUp);
    // A tap on one of the menu's buttons folds it, too.
    for (const node of [this.inRoot, this.panel]) this.addListener(node, NodeEvent.TOUCH_END, this.checkShowBg);
    // A tap beside the drawer also reaches what lies there.
    this.inRoot.addComponent(TouchPassComp);
    this.redPoint.redId = this.isLeft ? RedPointId.MAIN_SIDE_LEFT : RedPointId.MAIN_SIDE_RIGHT;
    this.redPoint.updateShow();
    this.moveToEdge();
  }

  override regView(): void {
    MenuEvents.ins.watch(this, this.refresh);
  }

  override onShow(): void {
    // Filled already now, so that the pictures are loaded when the drawer unfolds.
    if (this.isDrawer) this.fillOnDemand();
    this.refresh();
  }

  /** Updates the buttons. A folded drawer is only filled when it unfolds, as there are many events. */
  refresh(): void {
    if (this.isExpanded) this.fillOnDemand();
    else if (!this.isDrawer) this.inButtons.removeAll(this.btnOutRoot);
    this.initBtnList(this.outButtons, this.uiTypeOut, this.btnOutRoot);
    this.onUpdateMenu();
  }

  /** Unfolds the menu if it is folded, and the other way round. */
  onPackUp(): void {
    this.isExpanded = !this.isExpanded;
    this.refresh();
    this.playDrawer();
    checkGuides();
  }

  /** Folds the menu. A column keeps its buttons until the next refresh. */
  checkShowBg(): void {
    if (!this.isExpanded) return;
    this.isExpanded = false;
    this.playDrawer();
    this.onUpdateMenu();
    checkGuides();
  }

  getPickBtn(): Button {
    return this.pickBtn;
  }

  /** The type of the buttons that the menu shows at present. */
  getMenuState(): UiSettingType {
    return this.isExpanded ? this.uiTypeIn : this.uiTypeOut;
  }

  /** The button of a function, if it is among those of `getMenuState`. */
  getBtn(uiId: string): CommonCircleBtn | undefined {
    return (this.isExpanded ? this.inButtons : this.outButtons).get(uiId);
  }

  private fillOnDemand(): void {
    this.initBtnList(this.inButtons, this.uiTypeIn, this.isDrawer ? this.btnInRoot : this.btnOutRoot);
  }

  private initBtnList(buttons: MenuButtons, placement: UiSettingType, container: Node): void {
    if (buttons.follow(rowsOf(placement), container)) orderButtons(container, (row) => this.rankOf(row));
  }

  private rankOf({ type, sort }: UiSetting): number {
    return type.startsWith(this.uiTypeOut) ? sort : ON_DEMAND_RANK + sort;
  }

  private onUpdateMenu(): void {
    const { isExpanded, isDrawer } = this;
    this.arrowImg.scaleX = isExpanded === this.isLeft ? 1 : -1;
    if (isExpanded) for (const other of this.exclusiveViews) other.checkShowBg();
    this.inRoot.visible = isDrawer && isExpanded;
    this.maskImg.visible = isDrawer && isExpanded;
    const onDemand = rowsOf(this.uiTypeIn);
    this.pickBtn.visible = isDrawer
      ? !isExpanded && this.inButtons.hasAnyOf(onDemand)
      : onDemand.some(MainBtnReg.checkIsShow);
    if (!this.isLeft) {
      this.pickBtn.node.wtop = RIGHT_TOP + PITCH * this.btnOutRoot.children.filter((node) => node.visible).length;
    } else if (!this.inRoot.visible) {
      this.btnOutRoot.wtop = this.pickBtn.visible ? LEFT_TOP.belowPick : LEFT_TOP.alone;
    }
  }

  private playDrawer(): void {
    if (!this.isDrawer) return;
    this.panel.getComponent(Animation)?.play(`${this.isExpanded ? 'show' : 'hide'}_${this.isLeft ? 'left' : 'right'}`);
  }

  private moveToEdge(): void {
    for (const node of [this.btnOutRoot, this.pickBtn.node, this.drawerBox])
      node[this.isLeft ? 'wleft' : 'wright'] = MARGIN;
    if (this.isLeft) {
      this.pickBtn.node.wtop = LEFT_TOP.belowPick - ROUND_BUTTON.h;
      this.foldImg.skin = 'main_fold_left';
      this.foldTF.text = '盛会';
    } else {
      this.arrowImg.x = -this.arrowImg.x;
    }
  }
}

function rowsOf(placement: UiSettingType): readonly UiSetting[] {
  return withoutInReview(UiSettings.getSorted(placement), UiId.CHARGE_CARD);
}
