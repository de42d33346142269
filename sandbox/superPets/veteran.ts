import type { Player } from '../game/Player';
import { MINUTE_MS } from '../game/WorldClock';
import { bookId, EGGS, Item, PASSIVES } from '../tables/superPet/beasts';
import { addPet, enterKinds, type Menagerie, slotsOf } from './menagerie';

/** Pets with full, free and no skills, one at its limit; dens in every state; something to enter and to take. */
export function growMenagerie(menagerie: Menagerie, player: Player): void {
  const { petInfo } = menagerie;
  const add = (baseId: number, level: number, intelligence: number, passives: number[], skillLevel = 1) =>
    addPet(menagerie, baseId, {
      level,
      intelligence,
      activeSkillLevel: Math.ceil(intelligence / 200),
      skillInfo: slotsOf(passives, skillLevel),
    });
  Object.assign(add(9, 36, 560, [0, 1, 6, 7], 3), { battle: true, exp: 60 });
  add(7, 24, 430, [2, 4], 2);
  add(3, 12, 260, [1, 3, 5], 2);
  add(1, 18, 380, [5]);
  add(4, 40, 400, [3, 6], 2);
  enterKinds(menagerie, [9, 7, 3, 1, 4]);
  add(1, 6, 420, [0, 4]);
  add(2, 1, 110, [2]);
  add(6, 3, 130, [7]);
  add(4, 1, 70, []);
  petInfo.drawGallery = [1];

  const [plain, purple, golden] = EGGS;
  const now = player.world.now();
  petInfo.incubateMap = {
    0: { baseId: golden.id, endTime: now - MINUTE_MS },
    1: { baseId: golden.id, endTime: now + 95 * MINUTE_MS },
    2: { baseId: purple.id, endTime: now + MINUTE_MS / 2 },
    3: { baseId: 0, endTime: 0 },
  };
  for (const [index, { id }] of PASSIVES.entries()) {
    petInfo.skillBooks[bookId(id, 1 + (index % 2))] = 1 + (index % 3);
    if (index < 3) petInfo.skillBooks[bookId(id, 3 + index)] = 1;
  }
  player.give(`2_${plain.id}_2,2_${purple.id}_1,2_${golden.id}_1`);
  player.give(`2_${Item.FOOD}_8000,2_${Item.JADE}_2,2_${Item.INCENSE}_5`);
}
