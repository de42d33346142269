import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, column, image, label, progress, stack, view } from '#ui/layout/pieces';
import { RewardStrip } from '../cell/RewardStrip';

const BUTTON = { w: 152, h: 72, size: TypeSize.normal };

export const TaskRowH = bind(
  CBaseView,
  {
    taskBox: column(
      { grow: true, align: 'start', gap: 4, pad: [0, 0, 0, 8] },
      {
        taskTF: label('', { fill: true, align: 'left' }),
        rewardStrip: view(() => RewardStrip, { fill: true }),
      },
    ),
    stateBox: column(
      { w: 152, gap: 12 },
      {
        progressBox: stack(
          {},
          {
            progressBar: progress({ w: 144 }),
            progressTF: label('', { w: 120, size: TypeSize.small, ...ON_PICTURE }),
          },
        ),
        buttonBox: stack(
          {},
          {
            goBtn: button('前往', BUTTON),
            drawBtn: button('领取', { ...BUTTON, main: true }),
            waitTF: label('未达成', { color: Look.fadedInk }),
          },
        ),
      },
    ),
    drawImg: image('seal_已领', { wright: 60, wcenterY: 0, w: 64, h: 96, angle: 12 }),
  },
  { flow: 'row', frame: 'card', gap: 8, w: 560, h: 160 },
);
