import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, editBox, label, view } from '#ui/layout/pieces';

export const DebugRewardBoxH = bind(
  CBaseView,
  {
    rewBox: view(() => RewardCell, { scale: 0.8 }),
    nameTF: label('', { grow: true, align: 'left' }),
    amountInput: editBox('数量', { kind: 'text', w: 112 }),
    getBtn: button('领取', { w: 112, h: 72, size: 24 }),
  },
  { flow: 'row', frame: 'card', w: 560, h: 120, gap: 12 },
);
