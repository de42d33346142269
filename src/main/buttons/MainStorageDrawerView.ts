import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { LayerType } from '#ui/layers/LayerType';
import { arrangeView, bind } from '#ui/layout/bind';
import { grid } from '#ui/layout/pieces';
import { tipsTitle } from '#ui/tips/pieces';
import type { TipsInterface } from '#ui/tips/TipsInterface';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { MenuEvents } from '../menus/MenuEvents';
import { captionOf, type UiSetting, UiSettings } from '../opening/UiSettings';
import { MainBtnReg } from './MainBtnReg';
import { MenuButtons } from './MenuButtons';
import { DRAWER_GRID } from './pieces';

/** The drawer is narrow: it holds few buttons, and must not cover the column at the other edge. */
const GRID = { ...DRAWER_GRID, w: 424, columns: 4 } as const;

const MainStorageDrawerViewH = bind(CBaseView, { titleTF: tipsTitle(), contentBox: grid(GRID) }, { frame: 'tips' });

/** A drawer beside the button of a storage box, with buttons for its open children. */
@component('MainStorageDrawerView')
export class MainStorageDrawerView extends MainStorageDrawerViewH implements TipsInterface {
  override autodestroy = false;
  readonly layerType = LayerType.UI;
  readonly isClickSelfClose = true;
  readonly isDrawer = true;
  private readonly btnMap = new MenuButtons();
  private box: UiSetting | undefined;

  override regView(): void {
    MenuEvents.ins.watch(this, this.follow);
  }

  override onHide(): void {
    this.btnMap.removeAll(this.contentBox);
  }

  setData(boxUiId: string): void {
    this.box = UiSettingLO.get(boxUiId);
    this.draw();
  }

  /** Closes with the last of the children. */
  private follow(): void {
    this.draw();
    if (this.contentBox.children.length === 0 && TipsMgr.ins.tips === this) TipsMgr.ins.removeStackOnce();
  }

  private draw(): void {
    const { box } = this;
    if (!box) return;
    this.titleTF.text = captionOf(box);
    this.btnMap.place(UiSettings.childrenOf(box).filter(MainBtnReg.checkIsShow), this.contentBox);
    const layout = this.contentBox.getComponent(Layout);
    layout?.updateLayout();
    this.node.h = this.contentBox.h + 104;
    arrangeView(this.node);
  }
}
