import { AmountPicker } from '#model/cell/AmountPicker';
import { CostItemComp } from '#model/cell/CostItemComp';
import { ItemHeadView } from '#model/cell/ItemHeadView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, richText, row, title, view } from '#ui/layout/pieces';

export const CommonBuyWinH = bind(CBaseWin, {
  titleTF: title('购买'),
  headView: view(() => ItemHeadView),
  descHtml: richText('', { w: 528, color: Look.fadedInk }),
  amountPicker: view(() => AmountPicker),
  costBox: row(
    { gap: 24 },
    { totalTF: label('合计', { color: Look.fadedInk }), costView: view(() => CostItemComp, {}, { isPriceOnly: true }) },
  ),
  buyBtn: button('购买', { main: true }),
});
