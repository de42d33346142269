import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { KingBattleGlobalSettingLO } from '#tables/seekWay/KingBattleGlobalSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat, view } from '#ui/layout/pieces';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { TabItem } from '#ui/widgets/tabs/TabItem';
import { groupsOf } from './BetBook';
import { KingBattleModule } from './KingBattleModule';
import { type KingBattlePhase, PHASE_TABS, type PhaseTab } from './KingBattlePhase';

const MENU_HEIGHT = 480;

/** Three rounds of the king battle; locked until the first of them begins. */
@component('PhaseTabItem')
class PhaseTabItem extends bind(TabItem, {}, { w: 144 }) {
  show(text: string, isSelected: boolean, isLit: boolean, isLocked: boolean): void {
    this.showTab(text, isSelected, isLit);
    this.isLocked = isLocked;
  }
}

const RoundSelectorH = bind(
  CBaseView,
  {
    tabBox: repeat(() => PhaseTabItem, { flow: 'row', gap: 8, w: 448, h: 72 }),
    menuItem: view(() => CommonSelectMenuButton),
  },
  { flow: 'row', w: 672, h: 72, gap: 16 },
);

/** Chooses three rounds of the king battle, and one of their groups of eight. */
@component('RoundSelector')
export class RoundSelector extends RoundSelectorH {
  onChoose: (() => void) | null = null;
  /** Which tabs hold something to do. */
  isLit: (tab: PhaseTab) => boolean = () => false;
  group = 1;
  private index = 0;

  get tab(): PhaseTab {
    return PHASE_TABS[this.index] as PhaseTab;
  }

  /** Chooses without calling `onChoose`. In place of a group that the rounds don't have, the first is chosen. */
  beginAt(phase: KingBattlePhase | undefined, group = 1): void {
    const index = PHASE_TABS.findIndex((tab) => phase && tab.includes(phase));
    this.index = Math.max(0, index);
    this.showGroups(group);
    this.redraw();
  }

  redraw(): void {
    const now = KingBattleModule.ins.currentPhase;
    this.tabBox.show(PHASE_TABS, (item, tab, index) => {
      const name = KingBattleGlobalSettingLO.TOP_BTN_NAME?.[index] ?? '';
      const isLocked = !now || now.isBefore(tab[0]);
      // The first tab can always be looked at: its players are the first to be known.
      item.show(name, index === this.index, this.isLit(tab), isLocked && index > 0);
      item.setTap(() => this.choose(index, isLocked && index > 0));
    });
  }

  private choose(index: number, isLocked: boolean): void {
    if (isLocked) App.tips.toast('比赛暂未开始');
    else if (index !== this.index) {
      this.index = index;
      this.showGroups(1);
      this.redraw();
      this.onChoose?.();
    }
  }

  private showGroups(group: number): void {
    const count = groupsOf(this.tab[0]);
    const entries = Array.from({ length: count }, (_, index) => {
      return new CommonMenuData(`第${index + 1}组`, index + 1, index + 1);
    });
    this.group = group <= count ? group : 1;
    this.menuItem.visible = count > 1;
    this.menuItem.maxH = MENU_HEIGHT;
    this.menuItem.setMenu(entries, ({ data = 1 }) => {
      if (data === this.group) return;
      this.group = data;
      this.onChoose?.();
    });
    this.menuItem.showKeySelect(this.group);
  }
}
