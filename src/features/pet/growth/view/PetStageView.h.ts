import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { button, image, label, spine, view } from '#ui/layout/pieces';
import { PetNameBox } from '../../view/PetNameBox';
import { PetSkillListView } from '../../view/PetSkillListView';
import { groundShadow, ON_PICTURE } from '../../view/pieces';

const SIDE_BUTTON = { x: 212, w: 112, h: 72, size: 24 };
const FEET = { x: 0, y: -136 };

export const PetStageViewH = bind(
  CBaseView,
  {
    groundImg: image('img_xk_banner', { x: 0, y: 0, w: 560, h: 384 }),
    bgImg: image('', { x: 0, y: 0, w: 560, h: 384, alpha: 0.6 }),
    shadowImg: groundShadow(FEET),
    model: spine('', { ...FEET, scale: 1.15 }),
    upLvAnim: spine('shengjie_zhujue', { ...FEET, visible: false }),
    nameBox: view(() => PetNameBox, { x: 0, y: 140 }),
    lvTF: label('', { x: 0, y: -170, size: 28, ...ON_PICTURE }),
    skillView: view(() => PetSkillListView, { x: -224, y: 0, w: 84, h: 360 }, { isUpright: true }),
    lockTF: label('上锁', { x: 212, y: 152, size: 20, ...ON_PICTURE }),
    lockBtn: button(
      '',
      { x: 212, y: 108, w: 112, h: 56, skin: 'img_xk_weisuodingdk' },
      { lockImg: image(LookPicture.handle, { x: 0, y: 0, w: 48, h: 48 }) },
    ),
    resetBtn: button('重置', { ...SIDE_BUTTON, y: -56 }),
    freeBtn: button('归隐', { ...SIDE_BUTTON, y: -136 }),
  },
  { w: 560, h: 384 },
);
