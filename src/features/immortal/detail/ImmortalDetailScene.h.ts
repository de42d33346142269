import { UiId } from '#framework/UiId';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  closeButton,
  image,
  label,
  list,
  medalButton,
  row,
  spine,
  title,
  view,
} from '#ui/layout/pieces';
import { FavourBar } from './FavourBar';
import { ImmortalBonusView } from './ImmortalBonusView';
import { ImmortalGiftItem } from './ImmortalGiftItem';
import { LevelRewardsView } from './LevelRewardsView';

const ARROW = { skin: 'ui_arrow', w: 72, h: 88, y: -56 };

export const ImmortalDetailSceneH = bind(
  CBaseScene,
  {
    bgImg: image('bg_xianyuan', { x: 0, y: 0 }),
    titleView: view(() => CommonFullTitle, {}, { uiid: UiId.IMMORTAL }),
    stageBox: box(
      { grow: true, fill: true },
      {
        iconImg: image('', { x: 0, y: 8, w: 336, h: 472 }),
        frameImg: image('', { x: 0, y: 8, w: 360, h: 496, stretch: true }),
        nameDiImg: image(LookPicture.ribbon, { x: 0, y: -228, w: 320, h: 72, stretch: true }),
        nameTF: title('', { x: 0, y: -228 }),
        deployImg: image('tiny_seal_上阵', { x: 128, y: 204 }),
        skillBtn: box(
          { x: -272, y: 156, w: 120, h: 160 },
          {
            skillDiImg: image('img_common_ypzk05', { x: 0, y: 28, w: 104, h: 104 }),
            skillIconImg: image('', { x: 0, y: 28, w: 80, h: 80 }),
            skillNameTF: label('', { x: 0, y: -36, ...ON_PICTURE }),
            skillLevelTF: label('', { x: 0, y: -64, size: TypeSize.small, ...ON_PICTURE }),
          },
        ),
        detailBtn: medalButton('详情', { emblem: 'scroll-unfurled', x: 272, y: 208 }),
        deployBtn: medalButton('上阵', { emblem: 'crossed-swords', x: 272, y: 80 }),
        preBtn: button('', { ...ARROW, x: -304, angle: 180 }),
        nextBtn: button('', { ...ARROW, x: 304 }),
        rewBox: view(() => LevelRewardsView, { x: 0, y: -152 }),
        uiSpine: spine('hongyan_aixin', { x: 0, y: 40, scale: 1.6, visible: false }),
      },
    ),
    sheetBox: backed(
      box(
        { w: 720, h: 632 },
        {
          heartImg: image('menu_hearts', { x: -264, y: 232, w: 88, h: 88 }),
          levelTF: label('', { x: -264, y: 200, size: 28, ...ON_PICTURE }),
          favourBar: view(() => FavourBar, { x: -4, y: 232 }),
          rewItem: view(() => RewardCell, { x: 264, y: 232, scale: 0.8 }),
          bonusView: view(() => ImmortalBonusView, { x: 0, y: 112 }),
          buffDetailBox: backed(
            box(
              { x: 0, y: 0, w: 624, h: 80 },
              {
                descTF: label('', { x: -288, y: 0, align: 'left' }),
                titleTF: title('', { x: 80, y: 0, size: 28, color: Look.cinnabar }),
                buffBtn: button('预览', { x: 240, y: 0, w: 128, h: 64, size: 24 }),
              },
            ),
            LookPicture.card,
          ),
          sendGiftBox: box(
            { x: 0, y: -160 },
            {
              giftList: list(() => ImmortalGiftItem, { x: 0, y: 44, w: 624, h: 128, horizontal: true, gap: 4 }),
              manageBtn: button('赠礼', { main: true, x: 0, y: -76, w: 240 }),
              gouBtn: box(
                { x: 224, y: -76, w: 176, h: 72 },
                {
                  gouDiImg: image(LookPicture.field, { x: -60, y: 0, w: 48, h: 48, stretch: true }),
                  gouImg: image('ui_tick', { x: -60, y: 0, w: 36, h: 36 }),
                  gouTF: label('赠送十个', { x: 24, y: 0 }),
                },
              ),
            },
          ),
          unlockBox: box(
            { x: 0, y: -80 },
            {
              unlockDiImg: image(LookPicture.card, { x: 0, y: 12, w: 528, h: 136, stretch: true }),
              unlockConTF: label('', { x: 0, y: 43, color: Look.cinnabar }),
              costBox: row(
                { x: 0, y: 0, h: 56, gap: 8, live: true },
                { costImg: image('', { w: 56, h: 56 }), costTF: label('', { size: 28 }) },
              ),
              unlockBtn: image('', { x: 0, y: -156, w: 240, h: 80, stretch: true }),
              unlockTF: label('邀约', { x: 0, y: -156, size: 28, color: Look.paper }),
            },
          ),
          closeBtn: closeButton({ x: -280, y: -236 }),
        },
      ),
      LookPicture.window,
    ),
  },
  { gap: 0 },
);
