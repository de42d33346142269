// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { PetModule } from '#features/pet/model/PetModule';
import { shuffled } from '#framework/core/numbers';
import { AssignValueConfigLO } from '#tables/guild/AssignValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { PatrolEnemyArea } from './PatrolEnemyArea';
import { PatrolHeroUnit } from './PatrolHeroUnit';

const SIZE = { w: 600, h: 440 };
/** How far around its middle a hero sees an enemy. */
const SIGHT = 60;
const hero = (x: number, y: number) => view(() => PatrolHeroUnit, { x, y, visible: false });
const enemy = (x: number, y: number) => view(() => PatrolEnemyArea, { x, y });

const PatrolHeroesViewH = bind(
  CBaseView,
  {
    groundImg: image('guild_ground', { x: 0, y: 0, ...SIZE }),
    enemyOne: enemy(-120, 0),
    enemyTwo: enemy(-24, -64),
    enemyThree: enemy(120, -24),
    enemyFour: enemy(216, -40),
    // A hero who stands farther down is in front.
    heroOne: hero(-235, -84),
    heroThree: hero(83, -115),
    heroFour: hero(205, -128),
    heroTwo: hero(-69, -160),
  },
  SIZE,
);

/** Heroes of the player's lineup on patrol. It plays by itself, wherever it is put. */
@component('PatrolHeroesView')
export class PatrolHeroesView extends PatrolHeroesViewH {
  override onShow(): void {
    const roleIds = getRandomLineupHeros(AssignValueConfigLO.RANDOM_MODEL_NUM ?? 0);
    this.posts.forEach(([unit, area], index) => {
      const roleId = roleIds[index];
      unit.visible = area.visible = roleId !== undefined;
      area.begin();
      if (roleId !== undefined) unit.setData(roleId, SIZE.w);
    });
    this.timer.frameLoop(1, this, this.watch);
  }

  /** Each hero watches one place. */
  private get posts(): [PatrolHeroUnit, PatrolEnemyArea][] {
    return [
      [this.heroOne, this.enemyOne],
      [this.heroTwo, this.enemyTwo],
      [this.heroThree, this.enemyThree],
      [this.heroFour, this.enemyFour],
    ];
  }

  private watch(): void {
    for (const [unit, area] of this.posts) {
      const isNear = Math.abs(unit.x - area.x) <= SIGHT;
      if (!unit.visible || !isNear || unit.isAttacking || area.isPatrol || !area.hasEnemy) continue;
      area.isPatrol = true;
      unit.attack(area, () => {
        area.isPatrol = false;
        unit.patrol();
      });
    }
  }
}

/** Role ids of up to this many companions of the lineup, by chance. */
function getRandomLineupHeros(count: number): number[] {
  const pets = [...PetModule.ins.petMap.values()].filter(({ isBattle }) => isBattle);
  return shuffled(pets.map(({ baseId }) => baseId)).slice(0, count);
}
