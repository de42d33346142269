import type { BattleUnitVo } from '#battle/sim/data/BattleInitInfo';
import type { PetRecord } from '#features/pet/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { addAttrs } from '../battles/addAttrs';
import type { Fighter } from '../battles/heroFighter';
import { deployed, kindOf, levelRowOf, type Roster, starRowOf } from './roster';

/** Every owned kind and every bond makes the hero stronger. */
export function attrsOfPets(roster: Roster): AttrValue[] {
  const lineup = deployed(roster);
  const strongest = [...roster.petVoList].sort((a, b) => a.stageLv - b.stageLv || a.level - b.level);
  const ofEachKind = new Map([...strongest, ...lineup].map((pet) => [pet.baseId, pet]));
  return [
    ...[...ofEachKind.values()].flatMap(attrsOf),
    ...roster.trammels.flatMap((id) => PetTrammelsConfigLO.get(id)?.fixedValues ?? []),
  ];
}

/** The deployed companions fight beside the hero, and their skills lend strength for the battle. */
export function armWithPets(roster: Roster, fighter: Fighter): void {
  const lineup = deployed(roster);
  addAttrs(
    fighter,
    lineup.flatMap(skillsOf).flatMap((skill) => skill.fixedValues ?? []),
  );
  fighter.units.push(...lineup.map((pet) => unitOf(pet, fighter.units[0])));
}

function attrsOf(pet: PetRecord): AttrValue[] {
  return [kindOf(pet).hideAttrs, levelRowOf(pet)?.attrs, starRowOf(pet)?.fixedValues].flatMap((attrs) => attrs ?? []);
}

function skillsOf(pet: PetRecord) {
  const levels = starRowOf(pet)?.skillLvList ?? [];
  return (kindOf(pet).petSkills ?? []).flatMap((tag, index) => moduleSkill(tag, levels[index] ?? 0) ?? []);
}

function unitOf(pet: PetRecord, hero: BattleUnitVo): BattleUnitVo {
  const { id, model, playerRates } = kindOf(pet);
  const skills = skillsOf(pet);
  return {
    id: `pet${pet.petId}`,
    unitModelInfo: { baseId: id, model, level: pet.level, fight: hero.unitModelInfo.fight, unitType: 'PARTNER' },
    values: { ...hero.values, ATTACK: Math.round((hero.values?.ATTACK ?? 0) * (playerRates?.[1] ?? 1)) },
    skillIds: skills.flatMap((skill) => skill.skillIds ?? []),
    passiveIds: skills.flatMap((skill) => skill.passiveIds ?? []),
  };
}
