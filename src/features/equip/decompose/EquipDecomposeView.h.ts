import { rewardRow } from '#model/cell/pieces';
import { OneKeySelectBar } from '#model/selection/OneKeySelectBar';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, button, column, label, list, title, view } from '#ui/layout/pieces';
import { EquipDecomposeItem } from './EquipDecomposeItem';

export const EquipDecomposeViewH = bind(CBaseWin, {
  titleTF: title('装备分解'),
  itemList: list(() => EquipDecomposeItem, { grid: true, h: 480, empty: '没有多余的装备，且去闯荡' }),
  yieldBox: backed(
    column(
      { fill: true, gap: 8, pad: 20 },
      {
        yieldTF: label('分解可得', { color: Look.fadedInk }),
        rewardBox: rewardRow({ h: 110 }),
        hintTF: label('点选装备，或按品质一键选择，更好的会留下', { over: true, color: Look.fadedInk }),
      },
    ),
    LookPicture.card,
  ),
  selectBar: view(() => OneKeySelectBar),
  decomposeBtn: button('分解', { main: true }),
});
