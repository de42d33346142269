import { rows } from '#tables/core/TableWriter';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { plannedTasks } from '../tasks/plans';

const { trunk } = await plannedTasks();

/** The guide of a main-line task has that task's id. Guides on demand begin at 1000. */
export default rows(GuideSettingLO, [
  ...trunk.flatMap(({ id, guide }) => (guide ? [{ id, templateComplete: 'MainBackGuide', ...guide }] : [])),
  { id: 1001, template: 'MissionTaskGuide' },
]);
