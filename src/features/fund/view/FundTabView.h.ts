import { RebateTag } from '#features/activity/gift/RebateTag';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, label, redDot, row, stack, view } from '#ui/layout/pieces';
import { LevelTrack } from '../levels/LevelTrack';
import { FundInfoBar } from './FundInfoBar';

export const FundTabViewH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    infoBar: view(() => FundInfoBar, { fill: true }),
    track: view(() => LevelTrack, { grow: true, fill: true }),
    buttonBox: row(
      { fill: true, h: 96, gap: 16, live: true },
      {
        extraRewardView: stack(
          { w: 104, h: 96 },
          {
            extraList: view(() => RewardStrip, { x: 0, y: 12, scale: 0.88 }),
            extraTF: label('购买即得', { x: 0, y: -38, size: TypeSize.small, color: Look.cinnabar }),
          },
        ),
        drawBtn: button('一键领取', { w: 208 }, { btnRedImg: redDot() }),
        buyBtn: button(' ', { w: 208, main: true }),
      },
    ),
    multipleTag: view(() => RebateTag, { wright: 136, wtop: 4, angle: 8 }),
  },
  { w: 640, h: 1000, gap: 8 },
);
