import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, title, view } from '#ui/layout/pieces';
import { GroupFightingNetCmd } from '../GroupFightingNetCmd';
import type { FightingOpponent } from '../records';
import { GroupFightingMatchView } from './GroupFightingMatchView';

const GroupFightingQuickBattleMatchWinH = bind(
  CBaseWin,
  { titleTF: title('论剑匹配'), matchView: view(() => GroupFightingMatchView), sureBtn: button('中断') },
  { frame: 'dialog' },
);

/** Looks for an opponent, and fights them unless the player breaks it off. */
@component('GroupFightingQuickBattleMatchWin')
export class GroupFightingQuickBattleMatchWin extends GroupFightingQuickBattleMatchWinH {
  override modalClick = false;

  override onShow(): void {
    this.addClick(this.sureBtn, this.closeSelf);
  }

  override onRefresh(opponent: FightingOpponent): void {
    this.matchView.search(opponent, () => {
      // A search that is broken off at the last moment may still end while the window closes.
      if (!GroupFightingQuickBattleMatchWin.showing()) return;
      this.closeSelf();
      GroupFightingNetCmd.ins.attack();
    });
  }
}
