import { rows } from '#tables/core/TableWriter';
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
import { guideTo, HALL, HOUSES, HomeGuide } from './buildings';

export default rows(GuideSettingLO, [
  // A player who needs another building first is shown where it stands.
  ...HOUSES.map(({ id }) => ({ id: guideTo(id), template: 'InstallationBuildLocalStepGuide', param: `${id}` })),
  { id: HomeGuide.BUILD, template: 'InstallationBuildUnlockGuide' },
  { id: HomeGuide.RAISE_HALL, template: 'InstallationBuildUpgradGuide', param: `${HALL}` },
  { id: HomeGuide.HARVEST, template: 'InstallationBuildResDrawGuide' },
  { id: HomeGuide.STATION, template: 'InstallationBuildEnterGuide' },
]);
