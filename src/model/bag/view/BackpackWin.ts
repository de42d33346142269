import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { CommonFramView } from '#ui/frames/CommonFramView';
import { TabData } from '#ui/frames/TabData';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { openSelector } from '#ui/openSelector';
import { BackpackFragmentView } from './BackpackFragmentView';
import { BackpackItemView } from './BackpackItemView';
import { BackpackMnemonicView } from './BackpackMnemonicView';

const BackpackWinH = bind(CBaseWin, { frameView: view(() => CommonFramView) }, { frame: 'none' });

/** The bag: items, pieces and manuals, each on a tab. */
@component('BackpackWin')
export class BackpackWin extends BackpackWinH {
  private readonly tabs = [
    new TabData('ITEM_BACKPACK', BackpackItemView),
    new TabData('FRAGMENT_BACKPACK', BackpackFragmentView),
    new TabData('MNEMONIC_BACKPACK', BackpackMnemonicView),
  ];

  override onRefresh(selected?: unknown): void {
    const uiId = openSelector(selected);
    // The frame counts only the tabs that are shown.
    const shown = this.tabs.filter((tab) => tab.checkIsShow());
    const index = shown.findIndex((tab) => tab.uiId === uiId);
    this.frameView.setData(shown, Math.max(0, index));
  }
}
