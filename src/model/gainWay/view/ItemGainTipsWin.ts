// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { repeat, richText, scroll, view } from '#ui/layout/pieces';
import { ItemHeadView } from '../../cell/ItemHeadView';
import type { BaseRewardParser } from '../../reward/BaseRewardParser';
import { giveForTest } from '../giveForTest';
import { openWays } from '../openWays';
import { GainWayIconItem } from './GainWayIconItem';

const ROW_STEP = 104;
const MOST_ROWS = 5;

const ItemGainTipsWinH = bind(
  CBaseWin,
  {
    headView: view(() => ItemHeadView),
    descHtml: richText('', { w: 528, color: Look.fadedInk }),
    wayPanel: scroll({ h: 96 }, { wayBox: repeat(() => GainWayIconItem, { gap: 8 }) }),
  },
  { frame: 'card', w: 600, pad: 20 },
);

/** Like `GainWayWin`, but smaller, and closed by a tap anywhere else. */
@component('ItemGainTipsWin')
export class ItemGainTipsWin extends ItemGainTipsWinH {
  override stopPropagation = false;
  private parser: BaseRewardParser | null = null;

  static override openUI(parser: BaseRewardParser | null | undefined): void {
    if (parser) super.openUI(parser);
  }

  override onOpen(parser: BaseRewardParser): void {
    this.parser = parser;
    this.headView.setParser(parser);
    this.descHtml.text = parser.getDescription();
    const ways = openWays(parser);
    this.wayBox.show(ways, (item, way) => item.setData(way));
    this.wayPanel.h = Math.min(ways.length, MOST_ROWS) * ROW_STEP;
    fitView(this.node);
  }

  override onShow(): void {
    if (App.config.isDebug) this.addClick(this.headView.nameTF, () => giveForTest(this.parser));
  }

  override onHide(): void {
    this.parser = null;
  }
}
