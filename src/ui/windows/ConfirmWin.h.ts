import { bind } from '../layout/bind';
import { button, closeButton, column, richText, row, title } from '../layout/pieces';
import { QuestionWin } from './QuestionWin';

export const ConfirmWinH = bind(QuestionWin, {
  titleTF: title('提示'),
  contentBox: column({ pad: [40, 0, 40, 0] }, { descHtml: richText('', { w: 528, size: 28, align: 'center' }) }),
  bottomBox: row({ gap: 52 }, { cancelBtn: button('取消'), sureBtn: button('确定', { main: true }) }),
  closeBtn: closeButton(),
});
