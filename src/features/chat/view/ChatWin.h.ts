import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, closeButton, label, list, stack, tabs, title, view } from '#ui/layout/pieces';
import { ChatList } from './ChatList';
import { EmojiItem } from './EmojiItem';
import { inputRow } from './inputRow';

export const ChatWinH = bind(CBaseWin, {
  titleTF: title('江湖闲话'),
  closeBtn: closeButton(),
  tabBox: tabs(),
  chatBox: view(() => ChatList),
  inputBox: inputRow(),
  silentTF: label('此频道不能发言', { over: true, visible: false, color: Look.fadedInk }),
  faceBox: backed(
    stack(
      { wcenterX: 0, wbottom: 128, w: 560, h: 208, visible: false },
      { facePanel: list(() => EmojiItem, { grid: true, grow: false, fill: false, w: 520, h: 168 }) },
    ),
    LookPicture.tips,
  ),
});
