import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { column, image, label, row, spine } from '#ui/layout/pieces';

export const ServerListItemH = bind(
  CBaseView,
  {
    kImg: image('', { w: 424, h: 120, x: 0, y: 0, stretch: true }),
    chosenImg: image(LookPicture.selected, { w: 424, h: 120, x: 0, y: 0, stretch: true }),
    uiSpine: spine('', { x: 0, y: 0, visible: false }),
    rowBox: row(
      { gap: 16, w: 376, h: 120, x: 0, y: 0, justify: 'start' },
      {
        stateImg: image('', { w: 48, h: 48 }),
        textBox: column(
          { gap: 8, align: 'start', justify: 'center', w: 304, h: 120, live: true },
          {
            serverNameTF: label('', { w: 304, size: 28, align: 'left' }),
            playerNameTF: label('', { w: 304, size: TypeSize.small, align: 'left' }),
          },
        ),
      },
    ),
  },
  { w: 424, h: 120 },
);
