import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { LayerType, type LayerTypeValue } from '#ui/layers/LayerType';
import { makeWay } from '#ui/layers/makeWay';
import { fitView } from '#ui/layout/bind';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import { giveForTest } from '../giveForTest';
import { openWays } from '../openWays';
import { GainWayWinH } from './GainWayWin.h';

const ROW_STEP = 104;
const MOST_ROWS = 5;

/** Shows where to get more of a thing. */
@component('GainWayWin')
export class GainWayWin extends GainWayWinH {
  private parser: BaseRewardParser | null = null;

  static override openUI(parser: BaseRewardParser | null | undefined): void {
    if (parser) super.openUI(parser);
  }

  /** Opens above the ordinary windows, for callers that stand on such a layer. */
  static openUI1(parser: BaseRewardParser, layer: LayerTypeValue = LayerType.MSG): void {
    GainWayWin.openOn(layer, parser);
  }

  /** Filled at once, as in the next frame the pooled parser may stand for another thing. */
  override onOpen(parser: BaseRewardParser): void {
    this.parser = parser;
    this.headView.setParser(parser);
    this.descHtml.text = parser.getDescription();
    const ways = openWays(parser);
    this.wayBox.show(ways, (item, way) => {
      item.setData(way);
      item.onGone = (from) => makeWay(this, from);
    });
    this.wayPanel.h = Math.min(ways.length || 1, MOST_ROWS) * ROW_STEP;
    this.wayPanel.scrollToTop();
    this.noWayTF.visible = ways.length === 0;
    fitView(this.node);
  }

  override onShow(): void {
    if (App.config.isDebug) this.addClick(this.headView.nameTF, () => giveForTest(this.parser));
  }

  override onHide(): void {
    this.parser = null;
  }
}
