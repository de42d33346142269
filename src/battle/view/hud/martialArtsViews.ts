import type { Views } from '#model/openView';
import { lateView } from '#model/openView';

/** A martial art looks the same in a battle as anywhere else: its feature, which stands above, draws it. */
export const cardCell = () => needed('MartialArtsBaseCell');
export const bossSkillItem = () => needed('MainBossSkillItem');

function needed<Name extends keyof Views>(name: Name) {
  const cls = lateView(name);
  if (!cls) throw new Error(`A battle needs ${name}: the martial arts have not registered`);
  return cls;
}
