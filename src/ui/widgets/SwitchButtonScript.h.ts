import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { box, image, label } from '../layout/pieces';

export const SwitchButtonScriptH = bind(
  CBaseView,
  {
    checkBox: box(
      { w: 56, h: 56 },
      {
        selectDiImg: image('ui_field', { w: 56, h: 56, stretch: true }),
        selectImg: image('ui_tick', { w: 40, h: 40 }),
      },
    ),
    titleTF: label('', { align: 'left' }),
  },
  { flow: 'row', gap: 8, w: 224, h: 72, justify: 'start' },
);
