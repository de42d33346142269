import { rows } from '#tables/core/TableWriter';
import { GuideTalkSettingLO } from '#tables/guides/GuideTalkSettingLO';
import { plannedTasks } from '../tasks/plans';
import { Plot } from './plots';

const { trunk } = await plannedTasks();
const firstRise = trunk.find(({ guide }) => guide?.template === 'BoundaryBreakGuide');

export default rows(GuideTalkSettingLO, [{ id: 1, guideId: firstRise?.id ?? 0, step: 1, plotId: Plot.REALM }]);
