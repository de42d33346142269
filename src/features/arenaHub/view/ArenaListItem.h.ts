import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, column, countdown, image, label, title } from '#ui/layout/pieces';

const LINE = { ...ON_PICTURE, align: 'left' } as const;

/** The hub makes it as wide as it needs. */
export const ArenaListItemH = bind(
  CBaseView,
  {
    bgImg: image('', { sidedAlign: 0 }),
    titleBox: backed(
      box({ wleft: 16, wtop: 16, w: 192, h: 56 }, { titleTF: title('', { color: Look.gold }) }),
      LookPicture.ribbon,
    ),
    shadeImg: image(LookPicture.plate, { wleft: 8, wright: 8, wbottom: 8, h: 104, stretch: true }),
    openBox: column(
      { wleft: 20, wbottom: 8, w: 232, h: 96, gap: 0, align: 'start', live: true },
      {
        factsTF: label('', { ...LINE, wrap: true, w: 232 }),
        timeTF: countdown('$1', { ...LINE, w: 232, size: TypeSize.small }),
      },
    ),
    lockTF: label('', { ...ON_PICTURE, wcenterX: 0, wbottom: 40, w: 240 }),
    redPoint: redPoint('', { wright: 4, wtop: 4 }),
  },
  { w: 272, h: 248 },
);
