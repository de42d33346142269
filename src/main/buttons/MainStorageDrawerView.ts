import { Layout } from '#engine/layout/Layout';
import { component } from '#engine/scene/ClassRegistry';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { LayerType } from '#ui/layers/LayerType';
import { arrangeView, bind } from '#ui/layout/bind';
import { grid } from '#ui/layout/pieces';
import { tipsTitle } from '#ui/tips/pieces';
import type { TipsInterface } from '#ui/tips/TipsInterface';
import { captionOf, UiSettings } from '../opening/UiSettings';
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

  override onHide(): void {
    this.btnMap.removeAll(this.contentBox);
  }

  setData(boxUiId: string): void {
    const box = UiSettingLO.get(boxUiId);
    if (!box) return;
    this.titleTF.text = captionOf(box);
    this.btnMap.place(UiSettings.childrenOf(box).filter(MainBtnReg.checkIsShow), this.contentBox);
    const layout = this.contentBox.getComponent(Layout);
    layout?.updateLayout();
    this.node.h = this.contentBox.h + 104;
    arrangeView(this.node);
  }
}
