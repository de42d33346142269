import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image } from '#ui/layout/pieces';

export const CreateRoleItemH = bind(
  CBaseView,
  {
    unCheckBox: box({ x: 0, y: 0 }, { unCheckRoleImg: image('', { w: 120, h: 120 }) }),
    checkBox: box({ x: 0, y: 0 }, { checkRoleImg: image('', { w: 152, h: 152 }) }),
  },
  { w: 152, h: 152 },
);
