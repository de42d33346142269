import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

export const CostItemCompH = bind(
  CBaseView,
  { iconImg: image('', { w: 40, h: 40 }), label: label(), totalLabel: label() },
  { flow: 'row', gap: 0, h: 40 },
);
