import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, button, image, label, list, title, view } from '#ui/layout/pieces';
import { PetBuffGrid } from '../../view/PetBuffGrid';
import { PetSkillListView } from '../../view/PetSkillListView';
import { PetLineupBox } from './PetLineupBox';
import { PetSwitchItem } from './PetSwitchItem';

export const PetLineupOperateViewH = bind(
  CBaseView,
  {
    headBox: box(
      { w: 560, h: 112 },
      {
        petBox: view(() => PetLineupBox, { x: -224, y: 0 }),
        nameTF: title('', { x: -156, y: 18, w: 136, align: 'left', color: Look.ink }),
        lvTF: label('', { x: -156, y: -24, align: 'left', color: Look.fadedInk }),
        skillView: view(() => PetSkillListView, { x: 136, y: 0, w: 288 }),
      },
    ),
    buffContentBox: view(() => PetBuffGrid),
    lineImg: image('divider', { w: 560, h: 8, stretch: true, alpha: 0.4 }),
    petList: list(() => PetSwitchItem, { horizontal: true, grow: false, h: 152, gap: 0 }),
    emptyTF: label('暂无侠客可上阵', { over: true, color: Look.fadedInk }),
    certainBtn: button('上阵', { w: 224, main: true }),
  },
  { w: 560, gap: 12 },
);
