import { rows } from '#tables/core/TableWriter';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { guideTo, HOUSES } from './buildings';

/** Who needs another building first is shown where it stands. */
export default rows(
  GuideSettingLO,
  HOUSES.map(({ id }) => ({ id: guideTo(id), template: 'InstallationBuildLocalStepGuide', param: `${id}` })),
);
