import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, countdown, image, label, progress, row, view } from '#ui/layout/pieces';
import { BuildingMarker } from './BuildingMarker';

/** The origin lies at the building's feet. */
export const BuildingStateItemH = bind(
  CBaseView,
  {
    signBox: box(
      { x: 0, y: 0 },
      {
        plateBox: backed(
          row(
            { x: 0, y: -36, h: 44, gap: 8, pad: [0, 16, 0, 16], live: true },
            {
              petBox: box({ w: 40, h: 40 }, { iconImg: image('', { x: 0, y: 2, w: 56, h: 56 }) }),
              nameTF: label('', { color: Look.paper }),
              levelTF: label('', { color: Look.gold }),
            },
          ),
          LookPicture.plate,
        ),
        upProBox: box(
          { x: 0, y: 40, w: 208, h: 72 },
          {
            upProBar: progress({ x: -16, y: -12, w: 152 }),
            upProTF: countdown('$1', { x: -16, y: 16, size: TypeSize.small, ...ON_PICTURE }),
            addSpeedImg: image('home_mark_speed', { x: 84, y: 0, w: 64, h: 64 }),
          },
        ),
        marker: view(() => BuildingMarker, { x: -84, y: 148 }),
      },
    ),
  },
  { w: 0, h: 0 },
);
