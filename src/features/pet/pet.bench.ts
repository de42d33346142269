import { upTo } from '#test/upTo';
import '#model/model.contribution';
import { App } from '#framework/App';
import { rows, values } from '#tables/core/TableWriter';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { PetLevelConfigLO } from '#tables/pet/PetLevelConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { figure } from '#test/bench/figure';
import { frames, startGui } from '#test/startGui';
import { useTables } from '#test/useTables';
import { prefabOf } from '#ui/layout/bind';
import { PetView } from './list/view/PetView';
import { PetModule } from './model/PetModule';

/** 200 companions of 40 kinds, three of them deployed, and 5 × 300 level rows. */
function fillRoster(): void {
  const levels = upTo(1500).map((id) => ({ id, quality: (id % 5) + 1, level: Math.ceil(id / 5), cost: '2_1_10' }));
  useTables(
    rows(
      PetBaseConfigLO,
      upTo(40).map((id) => ({ id, name: `侠客${id}`, quality: (id % 5) + 1 })),
    ),
    rows(PetLevelConfigLO, levels),
    values(PetValueConfigLO, { PET_SUCCINCT_STAR: 3 }),
  );
  const petVoList = upTo(200).map((petId) => ({
    petId,
    baseId: (petId % 40) + 1,
    level: petId,
    stageLv: 1,
    soulLevel: 0,
    lockStatus: false,
  }));
  PetModule.ins.onInit({ petVoList, battlePetId: 1, assistPets: { 1: 2, 2: 3 } });
}

figure('the red points of 200 companions', { budget: 0.1 }, () => {
  fillRoster();
  return () => PetModule.ins.checkRed();
});

figure('making the list of 200 companions', { budget: 50 }, () => {
  fillRoster();
  startGui();
  return () => {
    const node = prefabOf(PetView).instantiate();
    App.root.node.addChildLast(node);
    node.getComponent(PetView)?.onUpdate();
    frames(2);
    node.destroy();
  };
});
