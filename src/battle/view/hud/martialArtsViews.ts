import type { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import type { MartialArtsBaseCell } from '#features/martialArts/view/cell/MartialArtsBaseCell';
import type { FeatureView } from '#model/FeatureNames';
import { lateView } from '#model/openView';

/** A martial art looks the same in a battle as anywhere else: its feature, which stands above, draws it. */
export const cardCell = () => needed<MartialArtsBaseCell>('MartialArtsBaseCell');
export const bossSkillItem = () => needed<MainBossSkillItem>('MainBossSkillItem');

function needed<View>(name: FeatureView): new () => View {
  const cls = lateView<new () => View>(name);
  if (!cls) throw new Error(`A battle needs ${name}: the martial arts have not registered`);
  return cls;
}
