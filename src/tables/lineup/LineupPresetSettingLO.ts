import { Int, list, Text, table } from '../core/table';

/** By lineup type: how many saved lineups a mode fights with, and which kinds of fighters it leaves out. */
export const LineupPresetSettingLO = table('LineupPresetSettingLO', { id: Text, lineupNum: Int, excludes: list(Text) });
