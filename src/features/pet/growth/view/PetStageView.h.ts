import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, image, label, spine, view } from '#ui/layout/pieces';
import { PetNameBox } from '../../view/PetNameBox';
import { PetSkillListView } from '../../view/PetSkillListView';
import { groundShadow } from '../../view/pieces';

const SIDE_BUTTON = { x: 204, w: 112, h: 72, size: 24 };
const FEET = { x: 0, y: -128 };

export const PetStageViewH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 560, h: 384, stretch: true }),
    shadowImg: groundShadow(FEET),
    model: spine('', { ...FEET, scale: 1.15 }),
    upLvAnim: spine('shengjie_zhujue', { ...FEET, visible: false }),
    nameBox: view(() => PetNameBox, { x: 0, y: 132 }),
    lvTF: label('', { x: 0, y: -156, size: 28, ...ON_PICTURE }),
    skillView: view(() => PetSkillListView, { x: -216, y: 0, w: 84, h: 360 }, { isUpright: true }),
    lockTF: label('上锁', { x: 204, y: 152, size: TypeSize.small, ...ON_PICTURE }),
    lockBtn: button(
      '',
      { x: 204, y: 108, w: 112, h: 56, skin: 'img_xk_weisuodingdk' },
      { lockImg: image(LookPicture.handle, { x: 0, y: 0, w: 48, h: 48 }) },
    ),
    resetBtn: button('重置', { ...SIDE_BUTTON, y: -48 }),
    freeBtn: button('归隐', { ...SIDE_BUTTON, y: -128 }),
  },
  { w: 560, h: 384 },
);
