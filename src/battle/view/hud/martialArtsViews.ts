import type { Views } from '#model/openView';
import { lateView } from '#model/openView';

/** A martial art's card looks the same everywhere, so it is drawn by the feature, which can't be imported from here. */
export const cardCell = () => needed('MartialArtsBaseCell');
export const bossSkillItem = () => needed('MainBossSkillItem');

function needed<Name extends keyof Views>(name: Name) {
  const cls = lateView(name);
  if (!cls) throw new Error(`A battle needs ${name}: the martial arts have not registered`);
  return cls;
}
