import type { FighterMove } from './animateFighter';
import { dance, flurry, gather, sweep } from './artMoves';
import { idle, present, run, walk, win } from './calmMoves';
import { death, dodge, enter, exit, hit, leap, release, slash, thrust } from './fightMoves';
import { dash, flip, glide, roll, soar } from './footwork';
import { STANCES, type WeaponName } from './stances';

/** Every animation of a fighter by its name. Moves without a weapon in their name use the fighter's own. */
export function fighterMoves(weapon: WeaponName): Record<string, FighterMove> {
  const moves: Record<string, FighterMove> = {
    idle: idle(weapon),
    run: run(weapon),
    walk: walk(weapon),
    attack: weapon === 'kongshou' || weapon === 'changbing' ? thrust(weapon) : slash(weapon),
    skill_1: thrust(weapon),
    skill_2: slash(weapon),
    skill_3: leap(weapon),
    skill_4: release(weapon),
    skill_5: flurry(weapon),
    skill_6: sweep(weapon),
    skill_7: dance(weapon),
    // The great palm that breaks treasure boxes open.
    skill_4501: release('kongshou'),
    buff: gather(weapon),
    dash: dash(weapon),
    flip: flip(weapon),
    roll: roll(weapon),
    qinggong: glide(weapon),
    qinggong2: soar(weapon),
    hit: hit(weapon),
    dodge: dodge(weapon),
    death: death(weapon),
    enter: enter(weapon),
    exit: exit(weapon),
    win: win(weapon),
  };
  for (const each of Object.keys(STANCES) as WeaponName[]) {
    moves[`idle_${each}`] = idle(each);
    moves[`idle_${each}2`] = present(each);
    moves[`run_${each}`] = run(each);
  }
  return moves;
}
