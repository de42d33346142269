import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list, title } from '#ui/layout/pieces';
import { chancesOf } from '../../common/chancesOf';
import { WishLotteryOddItem } from '../../recruit/view/WishLotteryOddItem';
import type { GrandLotteryParser } from '../GrandLotteryParser';

const GrandOddWinH = bind(CBaseWin, {
  titleTF: title('概率说明'),
  descTF: label('出现概率', { color: Look.fadedInk }),
  oddList: list(() => WishLotteryOddItem, { grid: true, h: 560, gap: 16, grow: false }),
});

/** What a draw may give, the grand prize first. */
@component('GrandOddWin', 'ThemeLotteryOddWin', 'LoulanOddWin')
export class GrandOddWin extends GrandOddWinH {
  override onRefresh(parser: GrandLotteryParser): void {
    this.oddList.array = chancesOf(parser.oddRewardLOs, ({ pro }) => pro);
    this.oddList.scrollTo(0);
  }
}
