import { App } from '#framework/App';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { lockText } from '#main/hubs/lockedLook';
import { captionOf } from '#main/opening/UiSettings';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { type ArenaEntry, ArenaReg } from './ArenaEntry';

/** One card of the hub. */
export class ArenaPlace {
  constructor(
    readonly uiId: string,
    readonly picture: string,
  ) {}

  /** Nothing for a ladder that the client lacks. */
  get entry(): ArenaEntry | undefined {
    return ArenaReg.ins.get(this.uiId);
  }

  get title(): string {
    const row = UiSettingLO.get(this.uiId);
    return row ? captionOf(row) : '';
  }

  get isShown(): boolean {
    const { entry } = this;
    return !!entry && (entry.isShow?.() ?? true);
  }

  /** Why the card is covered. */
  get lockText(): string {
    const text = this.entry?.getDesc?.();
    if (text !== undefined) return text;
    const row = UiSettingLO.get(this.uiId);
    const isLocked = !!row?.conditionID && !ConditionMgr.checkCondition(row.conditionID);
    return (isLocked && lockText(row)) || '暂未开启';
  }

  /** Says what is missing when it is closed. */
  open(): boolean {
    const isOpen = MainUIMgr.ins.checkFun(this.uiId, true);
    if (isOpen) MainUIMgr.ins.openFun(this.uiId);
    // No condition tells of a season that is still to come.
    else if (ConditionMgr.checkConditionByUiId(this.uiId)) App.tips.toast('暂未开启');
    return isOpen;
  }
}

export type ArenaRow = readonly ArenaPlace[];

/** From top to bottom. */
const ROWS: readonly ArenaRow[] = [
  [new ArenaPlace(UiId.ARENA, 'img_ll_bwcd')],
  [new ArenaPlace(UiId.GROUP_FIGHTING, 'img_ll_ljtd'), new ArenaPlace(UiId.FIGHTING_PLATFORM, 'img_ll_jdbhd')],
  [new ArenaPlace(UiId.ABATTOIR, 'img_ll_yxh'), new ArenaPlace(UiId.GROUP_ARENA, 'img_ll_zjzd')],
];

/** Those in which something can be played now. */
export function shownRows(): ArenaRow[] {
  return ROWS.filter((row) => row.some(({ isShown }) => isShown));
}
