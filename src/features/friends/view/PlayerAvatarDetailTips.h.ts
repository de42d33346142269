import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, column, grid, row, view } from '#ui/layout/pieces';
import { tipsLabel, tipsTitle } from '#ui/tips/pieces';

const deed = { w: 208, h: 72, size: 24 };

export const PlayerAvatarDetailTipsH = bind(
  CBaseView,
  {
    headBox: row(
      { w: 432, justify: 'start' },
      {
        avatar: view(() => PlayerHead),
        textBox: column(
          { align: 'start', gap: 4 },
          {
            nameTF: tipsTitle('', { w: 304, align: 'left' }),
            levelRow: row(
              { gap: 8, live: true, anchorX: 0 },
              { levelTitleTF: tipsLabel('等级'), levelTF: tipsLabel('', { align: 'left' }) },
            ),
            corpsRow: row(
              { gap: 8, live: true, anchorX: 0 },
              { corpsTitleTF: tipsLabel('帮派'), corpsNameTF: tipsLabel('', { w: 248, align: 'left' }) },
            ),
          },
        ),
      },
    ),
    deedBox: grid(
      { w: 432, columns: 2, gap: 16 },
      {
        detailBtn: button('查看详情', deed),
        privateBtn: button('私聊', deed),
        addFriendBtn: button('添加好友', { ...deed, skin: 'img_btn_yellows01' }),
        addBlackBtn: button('加入黑名单', deed),
      },
    ),
  },
  { frame: 'tips', w: 480 },
);
