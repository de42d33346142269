import { Look, LookPicture } from '#ui/layout/look';
import type { Pieces } from '#ui/layout/Piece';
import { anywhere, backed, box, column, label, spine, title, view } from '#ui/layout/pieces';
import { PetNameBox } from '../../view/PetNameBox';
import { nightSky, shade } from '../../view/PetOverlayScene';
import { groundShadow } from '../../view/pieces';

/** The layout of a success: a ribbon, the companion in a light, and a sheet with what has changed. */
export function resultPieces<Changes extends Pieces>(heading: string, changes: Changes) {
  return {
    skyBox: nightSky(),
    shadeImg: shade(),
    clickBox: anywhere(),
    contentBox: column(
      { wcenterX: 0, wcenterY: 0 },
      {
        stageBox: box(
          { w: 640, h: 496 },
          {
            lightSpine: spine('fx_baoguang_hong', { x: 0, y: 0, scale: 1.6, play: 'loop', loop: true }),
            titleSpine: spine('gongxihuode', { x: 0, y: 200, scale: 1.2, play: 'loop', loop: true }),
            titleTF: title(heading, { x: 0, y: 216, size: 44 }),
            shadowImg: groundShadow({ x: 0, y: -148 }),
            uiRole: spine('', { x: 0, y: -148, scale: 1.4 }),
            nameBox: view(() => PetNameBox, { x: 0, y: -208 }),
          },
        ),
        sheetBox: backed(column({ w: 640, pad: 40 }, changes), LookPicture.window),
        hintTF: label('点击任意处继续', { color: Look.deepPaper }),
      },
    ),
  };
}
