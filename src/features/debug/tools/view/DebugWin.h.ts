import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, label, list, scroll, template, title } from '#ui/layout/pieces';
import { DebugBtn } from './DebugBtn';
import { DebugInputItem } from './DebugInputItem';
import { DebugTabItem } from './DebugTabItem';

const line = () => label('', { size: TypeSize.small, w: 552, align: 'left', color: Look.fadedInk });

export const DebugWinH = bind(CBaseWin, {
  titleTF: title('调试'),
  infoBox: column(
    { gap: 4 },
    {
      serverTimeTF: line(),
      dayOfWeekTF: line(),
      openServerTimeTF: line(),
      hangRateTF: line(),
      hangEquipTF: line(),
      hangExpTF: line(),
      taskTF: line(),
    },
  ),
  tabList: list(() => DebugTabItem, { horizontal: true, h: 72 }),
  wrapPanel: scroll({ h: 640 }),
  debugBtnPrefab: template(() => DebugBtn),
  debugInputPrefab: template(() => DebugInputItem),
});
