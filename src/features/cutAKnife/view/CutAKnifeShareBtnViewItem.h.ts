import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

export const CutAKnifeShareBtnViewItemH = bind(
  CBaseView,
  {
    channelBgImg: image('img_zb_zdfb_sj', { w: 256, h: 80, stretch: true }),
    channelNameTF: label('', { size: 28, color: Look.paper }),
  },
  { flow: 'stack' },
);
