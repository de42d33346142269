import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, image, label, repeat, richText, title } from '#ui/layout/pieces';
import { MartialArtsSectSlotItem } from './MartialArtsSectSlotItem';

const WIDTH = 520;
const TAB = { y: 0, w: 104, h: 56 };

export const MartialArtsSectDetailItemH = bind(
  CBaseView,
  {
    headBox: box(
      { w: WIDTH, h: 56 },
      {
        nameTF: title('', { x: -WIDTH / 2, y: 0, color: Look.ink, align: 'left' }),
        mainBtn: box(
          { ...TAB, x: 100 },
          { mainImg: image('', { ...TAB, x: 0, stretch: true }), mainTF: label('主攻') },
        ),
        assistBtn: box(
          { ...TAB, x: 208 },
          { assistImg: image('', { ...TAB, x: 0, stretch: true }), assistTF: label('辅助') },
        ),
      },
    ),
    descHtml: richText('', { w: WIDTH, size: TypeSize.small, align: 'left', color: Look.fadedInk }),
    slotBox: repeat(() => MartialArtsSectSlotItem, { flow: 'box', w: WIDTH }),
    btnBox: box(
      { w: WIDTH, h: 72 },
      {
        detailBtn: box(
          { x: -180, y: 0, w: 160, h: 72 },
          { detailTF: label('推荐心法', { x: -16, y: 0 }), jianImg: image('arrow', { x: 56, y: 0, w: 28, h: 28 }) },
        ),
        onekeyDeployBtn: button('一键上阵', { x: 156, y: 0, h: 72, main: true }),
      },
    ),
  },
  { frame: 'card', w: 560, gap: 8, pad: 20 },
);
