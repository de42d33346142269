import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, label, richText, row, title, view } from '#ui/layout/pieces';
import { AmountPicker } from '../../cell/AmountPicker';
import { ItemHeadView } from '../../cell/ItemHeadView';
import { RewardCell } from '../../cell/RewardCell';

export const ItemComposeWinH = bind(CBaseWin, {
  titleTF: title('合成'),
  headView: view(() => ItemHeadView),
  descHtml: richText('', { w: 528, color: Look.fadedInk }),
  costRow: row(
    { gap: 24 },
    {
      inputCell: view(() => RewardCell),
      costColumn: column(
        { align: 'start', gap: 8, w: 280 },
        {
          inputTF: label('', { fill: true, size: 28, align: 'left' }),
          ownTF: label('', { fill: true, align: 'left' }),
        },
      ),
    },
  ),
  amountPicker: view(() => AmountPicker),
  composeBtn: button('合成', { main: true }),
});
