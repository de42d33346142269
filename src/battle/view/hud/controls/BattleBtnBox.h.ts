import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, row, view } from '#ui/layout/pieces';
import { BattleAngerBox } from './BattleAngerBox';
import { caption, disc } from './pieces';

export const BattleBtnBoxH = bind(
  CBaseView,
  {
    buttonBox: row(
      { wleft: 12, y: 124, w: 232, h: 72, gap: 8, justify: 'start', live: true },
      {
        addSpeedBtn: button('', disc({}), { addSpeedTF: caption('×1') }),
        skipBtn: button('', disc({}), { skipTF: caption('跳过') }),
        backOutBtn: button('', disc({}), { backOutTF: caption('后台') }),
      },
    ),
    angerBox: view(() => BattleAngerBox, { wright: 8, y: 0 }),
  },
  { w: 720, h: 320 },
);
