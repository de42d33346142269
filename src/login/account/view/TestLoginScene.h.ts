import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, column, editBox, image, label, row, title } from '#ui/layout/pieces';
import { background } from '../../view/loginPieces';

const name = (text: string) => label(text, { w: 136, align: 'right' });

export const TestLoginSceneH = bind(CBaseScene, {
  bgImg: background(),
  cardImg: image('ui_window', { w: 640, h: 664, wcenterX: 0, wcenterY: 0, stretch: true }),
  formBox: column(
    { gap: 24, wcenterX: 0, wcenterY: 0 },
    {
      headTF: title('测试登录', { color: Look.ink }),
      gameRow: row({ gap: 16 }, { gameLabelTF: name('游戏ID'), gameIdTP: editBox('default', { w: 376 }) }),
      operatorRow: row({ gap: 16 }, { operatorLabelTF: name('运营商ID'), ttsIdTF: editBox('0', { w: 376 }) }),
      accountRow: row({ gap: 16 }, { accountLabelTF: name('账号'), uidTP: editBox('账号', { w: 376 }) }),
      serverRow: row({ gap: 16 }, { serverLabelTF: name('服务器ID'), serverIdTF: editBox('null', { w: 376 }) }),
      okBtn: button('开始', { main: true, w: 320 }),
    },
  ),
});
