import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { box, image, spine } from '#ui/layout/pieces';

export const CreateRoleItemH = bind(
  CBaseView,
  {
    unCheckBox: box({ x: 0, y: 0 }, { unCheckRoleImg: image('', { w: 120, h: 120 }) }),
    checkBox: box(
      { x: 0, y: 0 },
      {
        denglongSpine: spine('fx_xuanzhong_guang', { x: 0, y: 0 }),
        checkRoleImg: image('', { w: 144, h: 144 }),
        qiehuanSpine: spine('fx_xuanzhong_kuang', { x: 0, y: 0, scale: 1.5 }),
      },
    ),
  },
  { w: 152, h: 152 },
);
