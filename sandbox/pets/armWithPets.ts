import type { BattleUnitVo } from '#battle/sim/data/BattleInitInfo';
import type { PetBuffRecord, PetRecord } from '#features/pet/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { PetBuffLevelConfigLO } from '#tables/pet/PetBuffLevelConfigLO';
import { PetSoulLevelConfigLO } from '#tables/pet/PetSoulLevelConfigLO';
import { PetSoulStageSkillConfigLO } from '#tables/pet/PetSoulStageSkillConfigLO';
import { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { addAttrs } from '../battles/addAttrs';
import type { Fighter } from '../battles/heroFighter';
import { deployed, kindOf, type Lineup, levelRowOf, type Roster, starRowOf } from './roster';

/** What a companion brings into a battle: strength for the hero, and arts for itself. */
interface Gift {
  readonly fixedValues?: readonly AttrValue[];
  readonly skillIds?: readonly string[];
  readonly passiveIds?: readonly string[];
}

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

/** The deployed companions fight beside the hero. Skills, souls and passives lend strength for the battle alone. */
export function armWithPets(roster: Lineup, fighter: Fighter): void {
  const lineup = deployed(roster).map((pet) => ({ pet, gifts: giftsOf(pet) }));
  addAttrs(
    fighter,
    lineup.flatMap(({ gifts }) => gifts.flatMap((gift) => gift.fixedValues ?? [])),
  );
  fighter.units.push(...lineup.map(({ pet, gifts }) => unitOf(pet, gifts, fighter.units[0])));
}

function attrsOf(pet: PetRecord): AttrValue[] {
  return [kindOf(pet).hideAttrs, levelRowOf(pet)?.attrs, starRowOf(pet)?.fixedValues].flatMap((attrs) => attrs ?? []);
}

function giftsOf(pet: PetRecord): Gift[] {
  const souls = PetSoulLevelConfigLO.getMulti(['petId'], [pet.baseId]).filter(({ level }) => level <= pet.soulLevel);
  return [...skillsOf(pet), ...souls, ...Object.values(pet.buffVos ?? {}).flatMap(passiveOf)];
}

/** The skills of a companion: stars raise all of them, souls the first one beyond that. */
function skillsOf(pet: PetRecord): Gift[] {
  const levels = starRowOf(pet)?.skillLvList ?? [];
  const masteries = PetSoulStageSkillConfigLO.getMulti(['petConfigId'], [pet.baseId]);
  const gained = masteries.filter(({ soulLevel }) => soulLevel > 0 && soulLevel <= pet.soulLevel).length;
  return (kindOf(pet).petSkills ?? []).flatMap((tag, index) => {
    return moduleSkill(tag, (levels[index] ?? 0) + (index === 0 ? gained : 0)) ?? [];
  });
}

/** A passive is an attribute, or a martial art with a row of its own. */
function passiveOf({ buffId, level, quality }: PetBuffRecord): Gift | [] {
  const row = PetBuffLevelConfigLO.getMultiOne(['buffId', 'level', 'quality'], [buffId, level, quality]);
  return (row?.fixedValues?.length ? row : moduleSkill(`${buffId}`, level)) ?? [];
}

function unitOf(pet: PetRecord, gifts: readonly Gift[], hero: BattleUnitVo): BattleUnitVo {
  const { id, model, playerRates } = kindOf(pet);
  return {
    id: `pet${pet.petId}`,
    unitModelInfo: { baseId: id, model, level: pet.level, fight: hero.unitModelInfo.fight, unitType: 'PARTNER' },
    values: { ...hero.values, ATTACK: Math.round((hero.values?.ATTACK ?? 0) * (playerRates?.[1] ?? 1)) },
    skillIds: gifts.flatMap((gift) => gift.skillIds ?? []),
    passiveIds: gifts.flatMap((gift) => gift.passiveIds ?? []),
  };
}
