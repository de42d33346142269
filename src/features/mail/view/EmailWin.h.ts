import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { EmailTabWin } from './EmailTabWin';

export const EmailWinH = bind(CBaseWin, {
  headView: windowHead(UiId.EMAIL),
  tabView: view(() => EmailTabWin),
});
