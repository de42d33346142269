import { TypeSize } from '#ui/layout/look';
import { button, editBox, row } from '#ui/layout/pieces';

const BUTTON = { h: 72, size: TypeSize.normal };

/** The field to speak in, with its buttons. */
export function inputRow() {
  return row(
    { w: 560, h: 72, gap: 8 },
    {
      baileiBtn: button('摆擂', { ...BUTTON, x: -228, y: 0, w: 104, visible: false }),
      chatInput: editBox('长按头像可@输入', { w: 352, maxLength: 60 }),
      faceBtn: button('', { skin: 'menu_drama-masks', w: 72, h: 72 }),
      sendBtn: button('发送', { ...BUTTON, w: 120, main: true }),
    },
  );
}
