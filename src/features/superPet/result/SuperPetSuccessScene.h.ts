import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, column, image, repeat, row, spine, title, view } from '#ui/layout/pieces';
import { heading, MIDDLE } from '../cell/pieces';
import { SuperPetDetialAttrItem } from '../cell/SuperPetDetialAttrItem';
import { SuperPetFigure } from '../cell/SuperPetFigure';
import { SuperPetResultScene } from './SuperPetResultScene';
import { SuperPetSkillChange } from './SuperPetSkillChange';
import { SuperPetSucessSkillItem } from './SuperPetSucessSkillItem';

export const SuperPetSuccessSceneH = bind(SuperPetResultScene, {
  headBox: box(
    { w: 640, h: 104 },
    {
      uiSpine: spine('gongxinhuode', { x: 0, y: -16, scale: 1.3, play: 'loop', loop: true }),
      resultImg: image('', MIDDLE),
    },
  ),
  petBox: box(
    { w: 640, h: 360 },
    {
      haloSpine: spine('fx_xuanzhong', { ...MIDDLE, scale: 2, play: 'loop', loop: true }),
      figure: view(() => SuperPetFigure, { x: 0, y: -8, scale: 1.4 }),
    },
  ),
  nameBox: row(
    { live: true, h: 64, gap: 8 },
    { qualityImg: image('', { w: 64, h: 64 }), petNameTF: title('', { size: 44, stroke: Look.ink }) },
  ),
  infoBox: backed(
    column(
      { w: 640, pad: 40 },
      {
        resultTF: heading('角色加成'),
        panel: repeat(() => SuperPetDetialAttrItem, { flow: 'grid', columns: 2, gap: 8, w: 520 }),
        skillBox: repeat(() => SuperPetSucessSkillItem, { flow: 'row', w: 560, h: 112, gap: 8, align: 'start' }),
        swallowBox: row(
          { gap: 24 },
          { activeChange: view(() => SuperPetSkillChange), passiveChange: view(() => SuperPetSkillChange) },
        ),
      },
    ),
    LookPicture.window,
  ),
});
