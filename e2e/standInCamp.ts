import { standIn } from './standIn';

/** A martial art that stands on the second level of its camp. */
export function standInCamp(): void {
  const campVo = { baseId: 1, level: 2, campAttrLv: () => 1 };
  standIn('MartialArtsModule', { martialArtsVoToOnlyId: () => ({ campVo }) });
}
