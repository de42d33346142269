import type { PetCommands, PetRecord } from '#features/pet/records';
import { PetModuleIdx as Idx } from '#net/protocol/PetModuleIdx';
import { PetSoulLevelConfigLO } from '#tables/pet/PetSoulLevelConfigLO';
import { PetSuccinctConfigLO } from '#tables/pet/PetSuccinctConfigLO';
import { PetTrammelsConfigLO } from '#tables/pet/PetTrammelsConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { armWithPets, attrsOfPets } from '../pets/armWithPets';
import {
  addPet,
  deployed,
  findPet,
  isFree,
  kindOf,
  levelRowOf,
  newRoster,
  noteStars,
  pick,
  type Roster,
  removePet,
  rollPassives,
  starRowOf,
} from '../pets/roster';
import { COMPANIONS, FRAGMENTS, MAX_LEVEL, MAX_STAR, PetItem } from '../tables/pet/companions';
import lineup from './lineup';

const DONE = bare(0);
const CELL_PRICE = '0_1_100';

/** `player.give('103_<kind>_1')` gives a companion. A record holds one: give several one by one. */
export default feature<Roster, PetCommands>({
  module: Idx.MODULE,
  state: newRoster,
  loginData: ({ lastId, seed, ...data }) => data,
  holds: {
    PET: {
      change(roster, kind, amount, player) {
        if (amount < 0) {
          const spare = roster.petVoList.find((pet) => pet.baseId === kind && isFree(roster, pet));
          return spare ? removePet(roster, spare) : null;
        }
        const pet = addPet(roster, kind);
        player.tellReached('PET_COUNT', roster.petVoList.length);
        player.tellReached('PET_LEVEL', pet.level);
        return pet;
      },
    },
  },
  stages: {
    veteran(roster, player) {
      roster.battlePetId = addPet(roster, 4, { level: 62, stageLv: 6, soulLevel: 2 }).petId;
      roster.assistPets = { 1: addPet(roster, 3, { level: 45, stageLv: 4 }).petId };
      addPet(roster, 1, { level: MAX_LEVEL, stageLv: MAX_STAR, lockStatus: true });
      const away = addPet(roster, 2, { level: 30, stageLv: 3 });
      addPet(roster, 5, { level: 28, stageLv: 2 });
      for (const kind of [7, 8, 9, 10]) addPet(roster, kind, { level: kind });
      for (const kind of [1, 9]) addPet(roster, kind);
      roster.lineupInfos = { 1: { battlePetId: away.petId, assistPetIds: {} } };
      Object.assign(player.stateOf(lineup).lineupInfos[1] ?? {}, { battlePetId: away.petId });
      roster.trammels = [2];
      player.give(`2_${PetItem.WINE}_480,2_${PetItem.WASH}_260,2_${PetItem.WASH_LOCK}_30,2_${PetItem.SOUL}_200`);
      player.give('2_13104_135,2_13103_12,2_13105_24,2_13111_14');
    },
  },
  newDay(roster) {
    roster.freeRefresh = 0;
  },
  attrSource: 'PET',
  attrs: attrsOfPets,
  arms: armWithPets,
  answers: {
    [Idx.COMPOSITE_FRAGMENT](_roster, { petConfigId }, player) {
      const fragments = petConfigId.flatMap((baseId) => kindOf({ baseId }).baseRewards ?? []);
      return player.trade(
        fragments,
        petConfigId.map((code) => ({ type: 'PET', code, amount: 1 })),
      );
    },
    [Idx.PET_BUY_CELL]: (_roster, _args, player) => ({ costs: player.take(CELL_PRICE) }),
    [Idx.PET_LOCK](roster, { petId, lockStatus }) {
      findPet(roster, petId).lockStatus = lockStatus;
      return DONE;
    },

    // Lineup and bonds
    [Idx.PET_BATTLE](roster, { petId }, player) {
      const pet = findPet(roster, petId);
      const others = Object.entries(roster.assistPets).filter(([, id]) => id !== pet.petId);
      roster.battlePetId = pet.petId;
      // A swap sends the whole map afterwards, but the line may break before that.
      roster.assistPets = Object.fromEntries(others);
      player.tellReached('PET_LINEUP', deployed(roster).length);
      return DONE;
    },
    [Idx.ASSIST_PETS](roster, { assistPets }, player) {
      const taken = Object.entries(assistPets).flatMap(([at, id]) => (id ? [[at, findPet(roster, id).petId]] : []));
      roster.assistPets = Object.fromEntries(taken);
      player.tellReached('PET_LINEUP', deployed(roster).length);
      return DONE;
    },
    [Idx.PET_TRAMMEL](roster, { trammelsId }, player) {
      const bond = PetTrammelsConfigLO.get(trammelsId) ?? refuse(ErrorCode.NOT_FOUND);
      if (roster.trammels.includes(bond.id)) refuse('羁绊已经激活');
      if (bond.trammels?.some((kind) => !roster.pets.includes(kind))) refuse('侠客尚未集齐');
      player.tellReached('PET_TRAMMEL', roster.trammels.push(bond.id));
      return player.give(bond.reward);
    },

    // Raising
    [Idx.PET_EAT_EXP](roster, { petId }, player) {
      const pet = findPet(roster, petId);
      const costs = player.take(levelRowOf(pet)?.cost ?? refuse('侠客已经满级'));
      player.tell('PET_LEVEL_UP');
      player.tellReached('PET_LEVEL', ++pet.level);
      return { costs, infoVo: { petId, level: pet.level } };
    },
    [Idx.PET_UPGRADE](roster, { petId }, player) {
      const pet = findPet(roster, petId);
      if (pet.stageLv >= MAX_STAR) refuse('侠客已经满星');
      const costs = player.take(fragmentsOf(pet, starRowOf(pet)?.costNum ?? 0));
      return { costs, petVo: gainStars(roster, pet, 1, player) };
    },
    [Idx.PET_SWALLOW](roster, { petId, costPetIds }, player) {
      const pet = findPet(roster, petId);
      const food = costPetIds.map((id) => findPet(roster, id));
      if (food.some((each) => each === pet || !isFree(roster, each))) refuse('该侠客不能离开');
      for (const each of food) removePet(roster, each);
      return { petVo: gainStars(roster, pet, food.length, player) };
    },
    [Idx.PET_RESET](roster, { petId }, player) {
      const pet = findPet(roster, petId);
      if (pet.level <= 1) refuse('已是最低等级');
      const price = [kindOf(pet).resetCosts ?? [], soulRowOf(pet)?.resetCosts ?? []].flat();
      const reply = player.trade(price, [item(PetItem.WINE, wineSpentOn(pet)), ...soulRefund(pet, 1)]);
      const buffVos = Object.fromEntries(Object.entries(pet.buffVos ?? {}).filter(([key]) => Number(key) <= 3));
      Object.assign(pet, { level: 1, soulLevel: 0, lockStatus: false, buffVos, succinctBuffList: {}, skillTemp: {} });
      return reply;
    },
    [Idx.PET_RELEASE](roster, { petId }, player) {
      const { RELEASE_MULTIPLE, SOUL_RELEASE_MULTIPLE } = PetValueConfigLO;
      const pet = findPet(roster, petId);
      if (!isFree(roster, pet)) refuse('该侠客不能离开');
      removePet(roster, pet);
      const fragments = fragmentsOf(pet, (wineSpentOn(pet) + FRAGMENTS) * RELEASE_MULTIPLE);
      return player.give([fragments, ...soulRefund(pet, SOUL_RELEASE_MULTIPLE)]);
    },

    // Souls
    [Idx.SOUL_LEVEL_UP](roster, { petId }, player) {
      const pet = findPet(roster, petId);
      const costs = player.take(soulRowOf(pet, pet.soulLevel + 1)?.costs ?? refuse('侠魂已经圆满'));
      pet.soulLevel++;
      learnChosen(pet);
      return { costs };
    },
    [Idx.SOUL_UNLOCK_SLOT](roster, { petId }) {
      const pet = findPet(roster, petId);
      pet.skillTemp = rollPassives(roster, [1, 2, 3]);
      return { skillTemp: pet.skillTemp };
    },
    [Idx.SELECT_SKILL](roster, { petId, skillId }) {
      const pet = findPet(roster, petId);
      // The chosen passive alone stays on offer until the next level is reached, as the line may break before that.
      pet.skillTemp = { [skillId]: pet.skillTemp?.[skillId] ?? refuse(ErrorCode.NOT_FOUND) };
      return DONE;
    },

    // Washing
    [Idx.SUCCINCT_LOCK](roster, { petId, key, lockStatus }) {
      const buff = findPet(roster, petId).buffVos?.[key] ?? refuse(ErrorCode.NOT_FOUND);
      buff.lock = lockStatus;
      return DONE;
    },
    [Idx.SUCCINCT](roster, { petId }, player) {
      const pet = findPet(roster, petId);
      const keys = Object.keys(pet.buffVos ?? {});
      const open = keys.filter((key) => !pet.buffVos?.[key]?.lock);
      if (open.length === 0) refuse('至少保留一个可洗炼的技能');
      const row = PetSuccinctConfigLO.getMultiOne(
        ['quality', 'lockNumber'],
        [kindOf(pet).quality, keys.length - open.length],
      );
      const costs = player.take(row?.costItems);
      pet.succinctBuffList = rollPassives(roster, open);
      player.tell('PET_WASH');
      return { costs, newBuffVos: pet.succinctBuffList };
    },
    [Idx.SUCCINCT_OPERATION](roster, { petId, save }) {
      const pet = findPet(roster, petId);
      if (save) pet.buffVos = { ...pet.buffVos, ...pet.succinctBuffList };
      pet.succinctBuffList = {};
      return DONE;
    },

    // The summon offer
    [Idx.PET_REFRESH](roster, { free }, player) {
      if (free && roster.freeRefresh >= PetValueConfigLO.PET_REFRESH_FREE_TIMES) refuse('今日免费次数已用完');
      const costs = free ? [] : player.take(PetValueConfigLO.PET_REFRESH_COST);
      if (free) roster.freeRefresh++;
      refreshOffer(roster, player);
      return { costs, tempPets: roster.tempPet };
    },
    [Idx.PET_WISH](roster, { tempKey }, player) {
      const entry = roster.tempPet[tempKey];
      if (!entry || entry.wish) refuse(ErrorCode.NOT_FOUND);
      entry.wish = true;
      return player.trade([], `103_${entry.petId}_1`);
    },
    [Idx.SELECT_GOD_PET](roster, { petConfigId }) {
      roster.selectGodPetId = kindOf({ baseId: petConfigId }).id;
      return DONE;
    },

    // The shared level, and who was first
    [Idx.DRAW_COMMON_EXP](roster) {
      for (const exp of Object.values(roster.commonExpTemp)) roster.commonExp += exp;
      roster.commonExpTemp = {};
      return { commonExp: roster.commonExp, commonLevel: roster.commonLevel };
    },
  },
});

const item = (code: number, amount: number) => ({ type: 'ITEM', code, amount: Math.floor(amount) });
const fragmentsOf = (pet: PetRecord, amount: number) => item(kindOf(pet).baseRewards?.code ?? 0, amount);

const soulRowOf = (pet: PetRecord, level = pet.soulLevel) =>
  PetSoulLevelConfigLO.getMultiOne(['petId', 'level'], [pet.baseId, level]);

function wineSpentOn(pet: PetRecord): number {
  let spent = 0;
  for (let level = 1; level < pet.level; level++) spent += levelRowOf(pet, level)?.cost?.amount ?? 0;
  return spent;
}

function soulRefund(pet: PetRecord, share: number) {
  let spent = 0;
  for (let level = 1; level <= pet.soulLevel; level++) spent += soulRowOf(pet, level)?.costs?.amount ?? 0;
  return spent > 0 ? [item(PetItem.SOUL, spent * share)] : [];
}

/** Gives the passive that was chosen for the place that the new soul level opens. */
function learnChosen(pet: PetRecord): void {
  const [chosen] = Object.values(pet.skillTemp ?? {});
  if (!chosen) return;
  const key = Math.max(kindOf(pet).cellNumber, ...Object.keys(pet.buffVos ?? {}).map((each) => Number(each) + 1));
  pet.buffVos = { ...pet.buffVos, [key]: chosen };
  pet.skillTemp = {};
}

/** A star also raises the weakest passive. */
function gainStars(roster: Roster, pet: PetRecord, stars: number, player: Player): PetRecord {
  pet.stageLv = Math.min(MAX_STAR, pet.stageLv + stars);
  const [weakest] = Object.values(pet.buffVos ?? {}).sort((a, b) => a.level - b.level);
  if (weakest && weakest.level < 5) weakest.level++;
  noteStars(roster, pet);
  player.tellReached('PET_STAR', pet.stageLv);
  return pet;
}

/** Lots for the summon offer: each kind as often as the odds of its quality say, in thousandths. */
function lotsOfRefresh() {
  return COMPANIONS.flatMap((kind) => {
    const odds = PetValueConfigLO.PET_LOTTERY_PROBABILITY?.get(kind.quality) ?? 0;
    const peers = COMPANIONS.filter(({ quality }) => quality === kind.quality).length;
    return Array.from({ length: Math.round((odds * 1000) / peers) }, () => kind);
  });
}

/** Makes a new summon offer, and keeps the promises that the client counts down. */
function refreshOffer(roster: Roster, player: Player): void {
  const lots = lotsOfRefresh();
  const { DEFINE_REFRESH_PET_QUALITY, DEFINE_REFRESH_PET_TIMES, PET_REFRESH_FLOOD_TIMES } = PetValueConfigLO;
  const high = COMPANIONS.filter(({ quality }) => quality >= DEFINE_REFRESH_PET_QUALITY);
  const isDue = ++roster.floodRefresh >= (player.privilege('PET_REFRESH') || PET_REFRESH_FLOOD_TIMES);
  const kinds = [pick(roster, lots), pick(roster, isDue ? high : lots), pick(roster, lots)];
  const ids = kinds.map(({ id }) => id);
  if (kinds.some((kind) => high.includes(kind))) {
    roster.floodRefresh = 0;
    roster.defineQualities = (roster.defineQualities + 1) % DEFINE_REFRESH_PET_TIMES;
    if (roster.defineQualities === 0) ids[1] = roster.selectGodPetId || pick(roster, high).id;
  }
  roster.refreshTotal++;
  roster.tempPet = Object.fromEntries(ids.map((petId, index) => [index + 1, { petId, wish: false }]));
}
