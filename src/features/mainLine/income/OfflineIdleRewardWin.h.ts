import { rewardRow } from '#model/cell/pieces';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, progress, title } from '#ui/layout/pieces';

export const OfflineIdleRewardWinH = bind(
  CBaseWin,
  {
    titleTF: title('离线收益'),
    bannerBox: box(
      { w: 560, h: 240 },
      {
        bannerImg: image('banner_offline', { x: 0, y: 0, w: 560, h: 240 }),
        raysImg: image('result_rays', { x: 0, y: 40, w: 200, h: 200 }),
        emblemImg: image('menu_meditation', { x: 0, y: 40, w: 120, h: 120 }),
        leaveTimeTxt: title('', { x: 0, y: -48, size: 44, color: '#ffe08a', stroke: Look.ink }),
        progressBar: progress({ x: 0, y: -96, w: 432 }),
      },
    ),
    leaveDescTxt: label('', { w: 560, color: Look.fadedInk }),
    soureceList: rewardRow(),
    noRewardTxt: label('暂无收益', { size: TypeSize.large, color: Look.fadedInk }),
    cardBox: backed(
      box(
        { w: 560, h: 112 },
        {
          privilegedImg: image('', { x: -224, y: 0, w: 80, h: 80 }),
          privilegedDescTF: label('', { x: -168, y: 18, w: 280, align: 'left' }),
          privilegeTimeTxt: label('', { x: -168, y: -18, align: 'left', size: TypeSize.large, color: Look.jade }),
          buyBtn: button('开通', { x: 196, y: 0, w: 136, h: 72 }),
          activeTxt: label('已激活', { x: 196, y: 0, color: Look.jade }),
        },
      ),
      LookPicture.card,
    ),
    drawBtn: button('领取', { main: true, w: 280, h: 88 }),
  },
  { frame: 'dialog' },
);
