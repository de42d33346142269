import { bind } from '../layout/bind';
import { box, button, column, image, label, richText, row, title } from '../layout/pieces';
import { QuestionWin } from './QuestionWin';

export const NoRemindConfirmWinH = bind(QuestionWin, {
  titleTF: title('提示'),
  contentBox: column({ pad: [40, 0, 40, 0] }, { descHtml: richText('', { w: 496, size: 28, align: 'center' }) }),
  selectBtn: box(
    { w: 320, h: 72 },
    {
      selectDiImg: image('ui_field', { w: 40, h: 40, stretch: true }),
      selectImg: image('ui_tick', { w: 32, h: 32 }),
      strtf: label('本次登录不再提示'),
    },
  ),
  bottomBox: row({ gap: 52 }, { cancelBtn: button('取消'), sureBtn: button('确定', { main: true }) }),
});
