import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, repeat, stack, title, view } from '#ui/layout/pieces';
import { LotterySelectCardItem } from './LotterySelectCardItem';

const SMALL_BUTTON = { y: 0, w: 128, h: 72, size: TypeSize.normal };

export const LotterySelectViewH = bind(
  CBaseView,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    infoBox: backed(
      box(
        { w: 640, h: 136 },
        {
          changeBtn: box(
            { x: -136, y: 0, w: 352, h: 120 },
            {
              emptyImg: image('plus', { x: -112, y: 0, w: 72, h: 72 }),
              reward: view(() => RewardCell, { x: -112, y: 0, scale: 0.9 }),
              gouImg: image('seal_已得', { x: -88, y: 0, w: 48, h: 72, angle: 12 }),
              turnTxt: title('', { x: -44, y: 22, align: 'left', color: Look.ink }),
              changeTxt: label('', { x: -44, y: -26, align: 'left', color: Look.cinnabar }),
            },
          ),
          preBtn: button('预览', { ...SMALL_BUTTON, x: 104 }),
          taskBtn: button('任务', { ...SMALL_BUTTON, x: 240 }, { taskRed: redPoint(UiId.LOTTERY_SELECT_TASK) }),
        },
      ),
      LookPicture.card,
    ),
    boardBox: stack(
      { w: 640, grow: true },
      { cardBox: repeat(() => LotterySelectCardItem, { flow: 'grid', w: 640, h: 520, columns: 6, gap: 8 }) },
    ),
    bottomBox: box(
      { w: 640, h: 104 },
      {
        priceTF: label('每张消耗', { x: -240, y: 24, size: TypeSize.small, color: Look.fadedInk }),
        itemBox: view(() => CostItemComp, { x: -240, y: -16 }),
        flipBtn: button('一键翻牌', { x: 0, y: 0, w: 280, h: 96, main: true, size: TypeSize.title }),
        buyBtn: button('获取', { ...SMALL_BUTTON, x: 240 }),
      },
    ),
  },
  { w: 640, h: 1000, gap: 8 },
);
