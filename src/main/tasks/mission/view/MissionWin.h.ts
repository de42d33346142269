import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { countdown, image, label, list, stack, title } from '#ui/layout/pieces';
import { MissionTaskItem } from './MissionTaskItem';

export const MissionWinH = bind(CBaseWin, {
  titleTF: title('江湖目标'),
  bannerBox: stack(
    { w: 560, h: 176 },
    {
      bannerImg: image('ui_banner_red', { w: 560, h: 176 }),
      emblemImg: image('ui_emblem_scroll-unfurled', { x: 176, y: 0, w: 144, h: 144 }),
      sloganTF: title('限时侠行', { x: -248, y: 44, align: 'left', size: 48, stroke: Look.ink }),
      mottoTF: label('路见不平，拔刀相助', { x: -248, y: -12, align: 'left', ...ON_PICTURE }),
      timeTF: countdown('剩余时间：$1', {
        x: -248,
        y: -52,
        align: 'left',
        color: Look.paper,
        stroke: Look.ink,
        endedText: '已结束',
      }),
    },
  ),
  taskList: list(() => MissionTaskItem, { h: 352, grow: false }),
  rewardTF: label('完成全部目标可得', { size: TypeSize.large, color: Look.fadedInk }),
  rewardBox: rewardRow({ h: 126 }),
});
