import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, button, closeButton, editBox, label, list, row, stack, tabs, title, view } from '#ui/layout/pieces';
import { ChatList } from './ChatList';
import { EmojiItem } from './EmojiItem';

const BUTTON = { h: 72, size: TypeSize.normal };

export const ChatWinH = bind(CBaseWin, {
  titleTF: title('江湖闲话'),
  closeBtn: closeButton(),
  tabBox: tabs(),
  chatBox: view(() => ChatList),
  inputBox: row(
    { w: 560, h: 72, gap: 8 },
    {
      baileiBtn: button('摆擂', { ...BUTTON, x: -228, y: 0, w: 104, visible: false }),
      chatInput: editBox('长按头像可@输入', { w: 352, maxLength: 60 }),
      faceBtn: button('', { skin: 'menu_drama-masks', w: 72, h: 72 }),
      sendBtn: button('发送', { ...BUTTON, w: 120, main: true }),
    },
  ),
  silentTF: label('此频道不能发言', { over: true, visible: false, color: Look.fadedInk }),
  faceBox: backed(
    stack(
      { wcenterX: 0, wbottom: 128, w: 560, h: 208, visible: false },
      { facePanel: list(() => EmojiItem, { grid: true, grow: false, fill: false, w: 520, h: 168 }) },
    ),
    LookPicture.tips,
  ),
});
