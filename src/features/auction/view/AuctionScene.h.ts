import { UiId } from '#framework/UiId';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE } from '#ui/layout/look';
import { backed, box, button, closeButton, column, countdown, image, list, title, view } from '#ui/layout/pieces';
import { AuctionSelectItem } from './AuctionSelectItem';
import { AuctionShopItem } from './AuctionShopItem';

export const AuctionSceneH = bind(
  CBaseScene,
  {
    bgImg: backdrop('bg_scene_night'),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.FAMOUS_BOSS_AUCTION }),
    sheetBox: backed(
      column(
        { grow: true, fill: true, pad: 40, gap: 8 },
        {
          bannerBox: box(
            { w: 640, h: 144 },
            {
              bannerImg: image('ui_banner_red', { x: 0, y: 0, w: 640, h: 144, stretch: true }),
              emblemImg: image('ui_emblem_gavel', { x: 240, y: 0, w: 112, h: 112 }),
              sloganTF: title('奇珍异宝，价高者得', { x: -288, y: 22, align: 'left' }),
              timeTF: countdown('$1', { x: -288, y: -28, w: 440, align: 'left', ...ON_PICTURE }),
            },
          ),
          tabList: list(() => AuctionSelectItem, { horizontal: true, grow: false, h: 72 }),
          goodsList: list(() => AuctionShopItem, { empty: '点亮拍品上的星，便可在此关注' }),
        },
      ),
      LookPicture.window,
    ),
    barBox: box(
      { fill: true, h: 104 },
      {
        closeBtn: closeButton({ x: -312, y: 0 }),
        chatBtn: button('聊天', { x: 56, y: 0, w: 168 }),
        recordBtn: button('拍卖记录', { x: 248, y: 0, w: 192 }),
      },
    ),
  },
  { gap: 0, pad: 0 },
);
