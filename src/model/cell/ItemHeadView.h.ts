import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { column, image, label, row, view } from '#ui/layout/pieces';
import { RewardCell } from './RewardCell';

export const ItemHeadViewH = bind(
  CBaseView,
  {
    qualityImg: image('', { sidedAlign: 0, stretch: true }),
    qualityKImg: image('', { sidedAlign: 0, stretch: true }),
    itemCell: view(() => RewardCell),
    textBox: column(
      { grow: true, align: 'start', gap: 12 },
      {
        nameRow: row(
          { gap: 8, live: true, anchorX: 0 },
          { qualityTF: label('', { align: 'left' }), nameTF: label('', { size: 28, align: 'left' }) },
        ),
        ownTF: label('', { align: 'left' }),
      },
    ),
  },
  { flow: 'row', gap: 24, pad: [16, 24, 16, 24], w: 560, h: 144 },
);
