import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, list, repeat, row, view } from '#ui/layout/pieces';
import { MartialArtsTypeBar } from '../../view/MartialArtsTypeBar';
import { MartialArtsDeplaoyOverItem } from './MartialArtsDeplaoyOverItem';
import { MartialArtsDeployItem } from './MartialArtsDeployItem';

const FIELD = { w: 640, h: 320 };

/** The type of the card in one slot. */
const slotType = (index: number) => image('', { x: -50 + 32 * index, y: -16, w: 28, h: 28 });

export const DeployViewH = bind(
  CBaseView,
  {
    fieldBox: box(FIELD, {
      diImg: image('art_formation', { x: 0, y: 0, ...FIELD }),
      moveBox: repeat(() => MartialArtsDeployItem, { flow: 'box', x: 0, y: 0, ...FIELD }),
      moveItem: view(() => MartialArtsDeployItem, { x: 0, y: 0, visible: false }),
    }),
    hintTF: label('点击上阵或卸下，拖动调整顺序，长按查看详情', { size: TypeSize.small, color: Look.fadedInk }),
    cardList: list(() => MartialArtsDeplaoyOverItem, { grid: true, empty: '没有可上阵的功法，去求学寻访吧' }),
    typeBar: view(() => MartialArtsTypeBar),
    bottomBox: row(
      { live: true, w: 640, h: 80, gap: 16 },
      {
        resonanceBox: backed(
          box(
            { w: 296, h: 80, visible: false },
            {
              attrTypeImg: image('', { x: -104, y: 0, w: 56, h: 56 }),
              nameTF: label('', { x: -64, y: 15, size: TypeSize.small, align: 'left' }),
              type1: slotType(0),
              type2: slotType(1),
              type3: slotType(2),
              type4: slotType(3),
              type5: slotType(4),
            },
          ),
          LookPicture.card,
        ),
        recommendBtn: button('推荐', { w: 152 }),
        lotteryBtn: button('求学', { w: 152, main: true }),
      },
    ),
  },
  { w: 640, h: 976, gap: 8 },
);
