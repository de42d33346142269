import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, richText, stack } from '#ui/layout/pieces';
import { GoodsCard } from './GoodsCard';

export const MallGoodsItemH = bind(
  GoodsCard,
  {
    lockBox: stack(
      { x: 0, y: 24, w: 184, h: 128 },
      {
        lockImg: image('lock', { x: 0, y: 24, w: 42, h: 48 }),
        plateImg: image(LookPicture.plate, { x: 0, y: -48, w: 208, h: 64, stretch: true }),
        unlockDescHtml: richText('', {
          x: 0,
          y: -48,
          w: 196,
          size: TypeSize.small,
          color: Look.paper,
          align: 'center',
        }),
      },
    ),
  },
  { w: 208, h: 288 },
);
