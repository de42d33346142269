import { HelpConfigLO } from '#tables/main/HelpConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { UIHooks } from '../UIHooks';
import { redKeyOf } from './functionRed';
import type { TabView } from './TabContent';

/** A tab for one function. Its title, red point, currencies, help and lock come from that function. */
export class TabData {
  constructor(
    public uiId: string,
    readonly viewCls: new () => TabView,
    /** Passed to the view's `onUpdate` at every selection. The list may be changed in between. */
    public viewAddtionData?: unknown[],
    /** Replaces the function's condition. */
    readonly customCheckCanSelect?: (showTips: boolean, data: TabData) => boolean,
    /** Checked besides the function's condition. */
    readonly customCheckIsShow?: (data: TabData) => boolean,
  ) {}

  get uiLo() {
    return UiSettingLO.get(this.uiId);
  }

  /** The title for the window. The function's title may have a second part for the tab. */
  get name(): string {
    return this.titles[0] ?? '';
  }

  get tabName(): string {
    return this.titles[1] ?? this.name;
  }

  get currencyTypes(): readonly string[] | undefined {
    return this.uiLo?.currencyTypes;
  }

  get conditionId(): string | undefined {
    return this.uiLo?.conditionID;
  }

  get redPointName(): string {
    return this.uiLo ? redKeyOf(this.uiLo) : this.uiId;
  }

  get helpId(): string | undefined {
    return helpIdOf(this.uiId);
  }

  changeUIID(uiId: string): void {
    this.uiId = uiId;
  }

  checkCanSelect(showTips = false): boolean {
    return this.customCheckCanSelect?.(showTips, this) ?? UIHooks.checkCondition(this.conditionId, showTips);
  }

  checkIsShow(): boolean {
    return UIHooks.checkShowCondition(this.conditionId, false) && (this.customCheckIsShow?.(this) ?? true);
  }

  protected get title(): string {
    return this.uiLo?.title ?? '';
  }

  private get titles(): string[] {
    return this.title.split('|');
  }
}

/** The help text of a function, if there is one. */
export function helpIdOf(uiId: string): string | undefined {
  const id = `${uiId}_HELP`;
  return HelpConfigLO.get(id) ? id : undefined;
}
