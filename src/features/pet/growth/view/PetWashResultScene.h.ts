import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, column, row, spine, title, view } from '#ui/layout/pieces';
import { PetBuffGrid } from '../../view/PetBuffGrid';
import { PetNameBox } from '../../view/PetNameBox';
import { nightSky, PetOverlayScene, shade } from '../../view/PetOverlayScene';
import { groundShadow } from '../../view/pieces';

export const PetWashResultSceneH = bind(PetOverlayScene, {
  skyBox: nightSky(),
  shadeImg: shade(),
  contentBox: column(
    { wcenterX: 0, wcenterY: 0 },
    {
      stageBox: box(
        { w: 640, h: 328 },
        {
          shadowImg: groundShadow({ x: 0, y: -152 }),
          model: spine('', { x: 0, y: -152, scale: 1.15 }),
          nameBox: view(() => PetNameBox, { x: 0, y: 120 }),
        },
      ),
      buffContentBox: backed(
        column(
          { w: 640, pad: [32, 32, 44, 32], gap: 8 },
          {
            currentTF: title('原有被动', { size: 32, color: Look.fadedInk }),
            currentGrid: view(() => PetBuffGrid),
            nextTF: title('洗炼结果', { size: 32, color: Look.cinnabar }),
            nextGrid: view(() => PetBuffGrid),
          },
        ),
        LookPicture.window,
      ),
      bottomBox: row({ gap: 24 }, { okBtn: button('保留原有'), saveResultBtn: button('保存结果', { main: true }) }),
    },
  ),
});
