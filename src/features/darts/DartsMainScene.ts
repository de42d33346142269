import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { TabbedScene } from '#ui/frames/TabbedScene';
import { TabData } from '#ui/frames/TabData';
import { openSelector } from '#ui/openSelector';
import { DartsCompositeView } from './composite/DartsCompositeView';
import { DartsModule } from './DartsModule';
import { DartsAssemblyView } from './deploy/DartsAssemblyView';
import { DartsHandBookView } from './handbook/DartsHandBookView';
import { DartsSeikoView } from './seiko/DartsSeikoView';

/** The home of the hidden weapons. Their draw is a tab of the hub of all draws. */
@component('DartsMainScene')
export class DartsMainScene extends TabbedScene {
  private readonly tabList = [
    new TabData(UiId.WEAPON_DEPLOY, DartsAssemblyView),
    new TabData(UiId.WEAPON_COMPOSITE, DartsCompositeView, undefined, undefined, () =>
      DartsModule.ins.compositeIsShow(),
    ),
    new TabData(UiId.WEAPON_SEIKO, DartsSeikoView),
    new TabData(UiId.WEAPON_HANDBOOK, DartsHandBookView),
  ].sort((a, b) => (a.uiLo?.sort ?? 0) - (b.uiLo?.sort ?? 0));

  /** Takes the index of a tab, among those that are shown. */
  override onRefresh(index?: unknown): void {
    this.comView.setData(this.tabList, Math.max(0, openSelector(index, 0)));
  }
}
