import { RewardCell } from '#model/cell/RewardCell';
import { RewardStrip } from '#model/cell/RewardStrip';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, column, label, progress, redDot, row, stack, view } from '#ui/layout/pieces';

const BUTTON = { w: 136, h: 72, size: TypeSize.normal };

export const FundInfoBarH = bind(
  CBaseView,
  {
    rewardBox: row(
      { grow: true, gap: 8 },
      {
        rewardTF: label('', { w: 88, h: 64, size: TypeSize.small, color: Look.cinnabar }),
        rewardList: view(() => RewardStrip, { grow: true }),
      },
    ),
    integralBox: row(
      { grow: true, gap: 12 },
      {
        showCur: view(() => RewardCell, { scale: 0.68 }),
        textBox: column(
          { grow: true, gap: 8, align: 'start' },
          {
            integralTF: label('', { fill: true, align: 'left' }),
            jinduBox: stack(
              { fill: true },
              {
                jinduBar: progress({ fill: true }),
                jinduTF: label('', { w: 160, size: TypeSize.small, ...ON_PICTURE }),
              },
            ),
          },
        ),
      },
    ),
    daliyRewardBox: stack(
      { w: 96, h: 96 },
      {
        dailyReward: view(() => ClaimableCell, { x: 0, y: 14, scale: 0.54 }, { amountScale: 1.25 }),
        dailyTF: label('每日礼包', { x: 0, y: -28, size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    taskBtn: button('任务', BUTTON, { redImg: redDot() }),
    getBtn: button('去获取', BUTTON),
  },
  { flow: 'row', frame: 'card', gap: 12, w: 560, h: 112, pad: [0, 16, 0, 16] },
);
