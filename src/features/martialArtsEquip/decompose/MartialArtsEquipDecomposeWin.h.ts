import { OneKeySelectBar } from '#model/selection/OneKeySelectBar';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, list, progress, repeat, scroll, title, view } from '#ui/layout/pieces';
import { MartialArtsEquipDecomposeAttrItem } from './MartialArtsEquipDecomposeAttrItem';
import { MartialArtsEquipDecomposeItem } from './MartialArtsEquipDecomposeItem';

export const MartialArtsEquipDecomposeWinH = bind(CBaseWin, {
  titleTF: title('招式熔炉'),
  furnaceBox: backed(
    box(
      { w: 560, h: 224 },
      {
        furnaceImg: image('menu_cauldron', { x: -208, y: 44, w: 104, h: 104 }),
        levelTF: title('', { x: -136, y: 64, color: Look.ink, align: 'left' }),
        proBar: progress({ x: 56, y: 20, w: 384 }),
        proTF: label('', { x: 248, y: 56, size: TypeSize.small, color: Look.fadedInk, align: 'right' }),
        attrPanel: scroll(
          { x: 0, y: -56, w: 520, h: 72, live: true },
          {
            attrBox: repeat(() => MartialArtsEquipDecomposeAttrItem, {
              flow: 'grid',
              w: 512,
              columns: 2,
              gap: 0,
              justify: 'start',
            }),
          },
        ),
      },
    ),
    LookPicture.card,
  ),
  equipList: list(() => MartialArtsEquipDecomposeItem, { grid: true, h: 432, empty: '没有闲置的招式' }),
  hintTF: label('点选招式，或按品质一键选择，更好的会留下', { color: Look.fadedInk }),
  selectBar: view(() => OneKeySelectBar),
  decomposeBtn: button('分解', { main: true }),
});
