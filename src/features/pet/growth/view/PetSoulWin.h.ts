import { CostItemComp } from '#model/cell/CostItemComp';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, repeat, row, scroll, spine, title, view } from '#ui/layout/pieces';
import { groundShadow } from '../../view/pieces';
import { PetSoulItem } from './PetSoulItem';

const preview = (text: string) => button(text, { w: 134, h: 72, size: TypeSize.small });

export const PetSoulWinH = bind(CBaseWin, {
  titleTF: title('侠魂觉醒'),
  soulBox: backed(
    row(
      { w: 560, h: 560, gap: 0, pad: 12 },
      {
        figureBox: box(
          { w: 224, h: 480 },
          {
            lvTF: title('', { x: 0, y: 176, size: 56, color: Look.cinnabar }),
            shadowImg: groundShadow({ x: 0, y: -136 }),
            model: spine('', { x: 0, y: -136, scale: 1.25 }),
          },
        ),
        panel: scroll({ w: 312, grow: false }, { nodeContentBox: repeat(() => PetSoulItem, { gap: 0 }) }),
      },
    ),
    LookPicture.card,
  ),
  previewBox: row(
    { gap: 8 },
    {
      additionBtn: preview('属性加成'),
      passiveBtn: preview('被动扩展'),
      intensifyBtn: preview('技能加强'),
      transfigurationBtn: preview('化形'),
    },
  ),
  costBox: view(() => CostItemComp),
  soulBtn: button('觉醒', { w: 224, main: true }),
});
