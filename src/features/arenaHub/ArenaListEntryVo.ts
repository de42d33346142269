import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { lockText } from '#main/hubs/lockedLook';
import { captionOf } from '#main/opening/UiSettings';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { type ArenaEntry, type ArenaFact, ArenaReg } from './ArenaEntry';

/** One card of the hub. */
export class ArenaListEntryVo {
  constructor(
    readonly openUIID: string,
    readonly bgSkin: string,
  ) {}

  /** Nothing for a ladder that the client lacks. */
  getModuleIns(): ArenaEntry | undefined {
    return ArenaReg.ins.get(this.openUIID);
  }

  get title(): string {
    const row = UiSettingLO.get(this.openUIID);
    return row ? captionOf(row) : '';
  }

  isShow(): boolean {
    const entry = this.getModuleIns();
    return !!entry && (entry.isShow?.() ?? true);
  }

  getInfos(): readonly ArenaFact[] {
    return this.getModuleIns()?.getModuleViewInfos?.() ?? [];
  }

  /** Why the card is covered. */
  getDesc(): string {
    const text = this.getModuleIns()?.getDesc?.();
    if (text !== undefined) return text;
    const row = UiSettingLO.get(this.openUIID);
    const isLocked = !!row?.conditionID && !ConditionMgr.checkCondition(row.conditionID);
    return (isLocked && lockText(row)) || '暂未开启';
  }

  /** Says what is missing when it is closed. */
  open(): boolean {
    MainUIMgr.ins.openFun(this.openUIID);
    return MainUIMgr.ins.checkFun(this.openUIID);
  }
}

export type ArenaRow = readonly ArenaListEntryVo[];

/** From top to bottom. */
const ROWS: readonly ArenaRow[] = [
  [new ArenaListEntryVo(UiId.ARENA, 'img_ll_bwcd')],
  [
    new ArenaListEntryVo(UiId.GROUP_FIGHTING, 'img_ll_ljtd'),
    new ArenaListEntryVo(UiId.FIGHTING_PLATFORM, 'img_ll_jdbhd'),
  ],
  [new ArenaListEntryVo(UiId.ABATTOIR, 'img_ll_yxh'), new ArenaListEntryVo(UiId.GROUP_ARENA, 'img_ll_zjzd')],
];

/** The rows in which something can be played now. */
export function shownRows(): ArenaRow[] {
  return ROWS.filter((row) => row.some((place) => place.isShow()));
}
