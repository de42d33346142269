import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { button, row, view } from '#ui/layout/pieces';
import { BattleAngerBox } from './BattleAngerBox';
import { caption, disc } from './pieces';

export const BattleBtnBoxH = bind(
  CBaseView,
  {
    buttonBox: row(
      { wleft: 16, y: 96, w: 272, h: 80, gap: 12, justify: 'start', live: true },
      {
        addSpeedBtn: button('', disc({}), { addSpeedTF: caption('×1') }),
        skipBtn: button('', disc({}), { skipTF: caption('跳过') }),
        backOutBtn: button('', disc({}), { backOutTF: caption('后台') }),
      },
    ),
    angerBox: view(() => BattleAngerBox, { wright: 16, y: 112 }),
  },
  { w: 720, h: 320 },
);
