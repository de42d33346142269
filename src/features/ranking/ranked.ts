import type { Corps } from '#features/guild/records';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import { App } from '#framework/App';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import type { CorpsFlag } from '#model/guild/CorpsFlagBaseCell';
import { lateModel } from '#model/lateModel';
import { openView } from '#model/openView';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { WindowMgr } from '#ui/layers/WindowMgr';
import type { BaseRankData } from './BaseRankData';
import { CORPS_LIST_ENTRY, type CorpsListEntry, type CorpsRankEntry, type RankEntry } from './records';

export const UNRANKED = '未上榜';

/** What the views show of a guild. */
export interface ShownGuild extends CorpsFlag {
  id: Id;
  name: string;
  /** Below the name; the guild's server when left out. */
  note?: string | undefined;
}

/** Whatever the server calls the class: some rankings of guilds tell more than others. */
export function isCorpsEntry(entry: RankEntry | CorpsListEntry | undefined): entry is CorpsRankEntry {
  const { corpsId, playerVo } = (entry ?? {}) as Partial<CorpsRankEntry>;
  return corpsId !== undefined && !playerVo;
}

function isListEntry(entry: RankEntry | CorpsListEntry | undefined): entry is CorpsListEntry {
  return entry?._cls_ === CORPS_LIST_ENTRY;
}

/** Either form of a guild's entry with its value in words; nothing for other entries. */
export function guildOf(
  entry: RankEntry | CorpsListEntry | undefined,
  data?: BaseRankData | null,
): (ShownGuild & { rank?: number; valueText: string }) | undefined {
  if (isCorpsEntry(entry)) {
    const valueText = data?.getValue(entry) ?? StringUtil.num2Wan(entry.value ?? 0);
    return { ...entry, id: entry.corpsId, valueText, note: data?.getGuildNote(entry) };
  }
  if (!isListEntry(entry)) return undefined;
  return { ...entry, valueText: data?.getValue({ rank: 0, value: entry.fight }) ?? StringUtil.num2Wan(entry.fight) };
}

export function ownGuild(): Corps | null | undefined {
  return lateModel('CorpsModule')?.corpsVo;
}

export function viewGuild(corpsId: Id | undefined): void {
  if (!corpsId) return;
  lateModel('CorpsNetCmd')?.viewOtherCorps(
    corpsId,
    ifStillHere((other) => openView('CorpsOtherInfoWin', other)),
  );
}

export function viewPlayer(playerId: Id | undefined): void {
  if (playerId === undefined) return;
  if (Number(playerId) < 0) App.tips.toast('神秘人无法查看');
  else PlayerInfoWin.openUI(playerId, WindowMgr.frontLayer);
}
