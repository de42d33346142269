import { rows } from '#tables/core/TableWriter';
import { LineupPresetSettingLO } from '#tables/lineup/LineupPresetSettingLO';

export default rows(LineupPresetSettingLO, [{ id: 'EVIL_VALLEY', lineupNum: 3 }]);
