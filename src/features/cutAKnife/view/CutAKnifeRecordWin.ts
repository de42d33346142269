import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitList } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list, row, title } from '#ui/layout/pieces';
import type { CutAKnifeParser } from '../CutAKnifeParser';
import { CutAKnifeRecordItem } from './CutAKnifeRecordItem';

const head = (text: string) => label(text, { w: 280, color: Look.fadedInk });

const CutAKnifeRecordWinH = bind(CBaseWin, {
  titleTF: title('帮砍纪录'),
  headBox: row({ gap: 0 }, { playerTF: head('玩家'), amountTF: head('帮砍金额') }),
  list: list(() => CutAKnifeRecordItem, { h: 576, gap: 0, empty: '还没有人帮砍，快去分享吧' }),
});

/** Everybody who has cut the player's price. */
@component('CutAKnifeRecordWin')
export class CutAKnifeRecordWin extends CutAKnifeRecordWinH {
  override onShow(parser: CutAKnifeParser): void {
    this.list.array = parser.helpers.map((helper, index) => ({ ...helper, index }));
    fitList(this.node, this.list, 576);
  }
}
