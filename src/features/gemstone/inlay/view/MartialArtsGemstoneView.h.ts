import { CardTab } from '#features/martialArts/view/CardTab';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, redDot, repeat, richText, stack, title } from '#ui/layout/pieces';
import { MartialArtsGemstoneStyleItem } from '../../style/view/MartialArtsGemstoneStyleItem';
import { MarGemstoneItem } from './MarGemstoneItem';

const CELLS = { flow: 'row', x: 0, y: 0, w: 560, h: 168, gap: 40, justify: 'center' } as const;
const SIDE_BUTTON = { y: 0, w: 136, h: 72 };
const MAIN_BUTTON = { x: 0, y: 0, w: 280, h: 88, main: true };
const LEFT = -168;

export const MartialArtsGemstoneViewH = bind(
  CardTab,
  {
    bannerBox: stack(
      { grow: true, w: 640 },
      {
        bgImg: image('', { fill: true, stretch: true }),
        styleDiImg: image('', { x: 0, y: 0, w: 224, h: 224, alpha: 0.15 }),
        styleImg: image('', { x: 0, y: 0, w: 208, h: 208, alpha: 0.2 }),
        styleList: repeat(() => MartialArtsGemstoneStyleItem, CELLS),
        itemList: repeat(() => MarGemstoneItem, CELLS),
      },
    ),
    styleBox: backed(
      box(
        { w: 640, h: 240 },
        {
          styleIconDiImg: image('', { x: -244, y: 32, w: 112, h: 112 }),
          styleIconImg: image('', { x: -244, y: 32, w: 88, h: 88 }),
          detailBtn: button('详情', { x: -244, y: -68, w: 112, h: 72, size: 24 }),
          styleNameTF: title('', { x: LEFT, y: 72, color: Look.ink, align: 'left' }),
          styleUnlockTF: label('', { x: LEFT, y: 0, w: 456, wrap: true, align: 'left', color: Look.cinnabar }),
          styleContentBox: box(
            { x: 0, y: 0 },
            {
              styleLvTF: label('', { x: 288, y: 72, size: 28, align: 'right', color: Look.jade }),
              descHtml: richText('', {
                x: LEFT,
                y: 36,
                w: 464,
                size: TypeSize.small,
                anchorX: 0,
                anchorY: 1,
                align: 'left',
              }),
            },
          ),
        },
      ),
      LookPicture.card,
    ),
    bottomBox: box(
      { w: 640, h: 88 },
      {
        upBtn: button('合成', { ...SIDE_BUTTON, x: -232 }),
        selectBtn: button('选择', MAIN_BUTTON, { selectRedImg: redDot() }),
        styleUpBtn: button('激活', MAIN_BUTTON, { redImg: redDot() }),
        resetBtn: button('更换', { ...SIDE_BUTTON, x: 232 }),
      },
    ),
  },
  { gap: 16 },
);
