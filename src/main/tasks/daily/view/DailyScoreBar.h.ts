import { milestoneBar } from '#model/claim/pieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { column, image, label, scroll, spine, stack } from '#ui/layout/pieces';

export const DailyScoreBarH = bind(
  CBaseView,
  {
    scoreBox: column(
      { w: 104, gap: 0 },
      {
        badgeBox: stack(
          {},
          {
            badgeImg: image('img_daily_score', { w: 104, h: 104 }),
            plateImg: image(LookPicture.tips, { x: 0, y: -32, w: 80, h: 40, stretch: true }),
            scoreTF: label('', { x: 0, y: -32, w: 72, size: TypeSize.large, color: Look.paper }),
            spine: spine('ui_huoyue_jihuo', { visible: false }),
          },
        ),
        captionTF: label('活跃度', { size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    rewardPanel: scroll(
      { horizontal: true, grow: true, h: 160 },
      { rewardBar: milestoneBar({ w: 448, fill: false, pitch: 89 }) },
    ),
  },
  { flow: 'row', gap: 4, w: 560, h: 160 },
);
