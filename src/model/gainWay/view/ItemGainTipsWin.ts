import { component } from '#engine/scene/ClassRegistry';
import type { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView, prefabOf } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { richText, scroll, view } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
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
    wayPanel: scroll({ gap: 8, h: 96 }),
  },
  { frame: 'card', w: 600, pad: 20 },
);

/** The same as `GainWayWin`, small and quick: a tap anywhere else closes it. */
@component('ItemGainTipsWin')
export class ItemGainTipsWin extends ItemGainTipsWinH {
  override stopPropagation = false;
  private parser: BaseRewardParser | null = null;
  private readonly items: GainWayIconItem[] = [];

  static override openUI(parser: BaseRewardParser | null | undefined): void {
    if (parser) super.openUI(parser);
  }

  override onOpen(parser: BaseRewardParser): void {
    this.parser = parser;
    this.headView.setParser(parser);
    this.descHtml.text = parser.getDescription();
    const ways = openWays(parser);
    const content = this.wayPanel.content as Node;
    UIUtil.simpleReuse(content, this.items, prefabOf(GainWayIconItem), ways, GainWayIconItem, (item: GainWayIconItem) =>
      item.setData(item.dataSource),
    );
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
