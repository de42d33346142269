import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { PlantOrderView } from './PlantOrderView';
import { PlantTradesmanView } from './PlantTradesmanView';

/** The tradesman's goods stand three to a row. */
const PlantExchangeWinH = bind(
  CBaseWin,
  { comView: view(() => CommonFramView, { w: 720, h: 1000 }) },
  { frame: 'none' },
);

/** The visitors who want fruits, and the tradesman who sells seeds. */
@component('PlantExchangeWin')
export class PlantExchangeWin extends PlantExchangeWinH {
  override onShow(tab = 0): void {
    this.comView.setData(
      [new TabData(UiId.EXCHANGE_ORDER, PlantOrderView), new TabData(UiId.EXCHANGE_TRADESMAN, PlantTradesmanView)],
      tab,
    );
  }
}
