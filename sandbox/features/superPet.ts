import { SuperPetVoData } from '#features/superPet/model/SuperPetVoData';
import { type DenRecord, NO_SLOT, type SuperPetCommands } from '#features/superPet/records';
import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { SuperPetModuleIdx as Idx } from '#net/protocol/SuperPetModuleIdx';
import { SuperPetConfigLO } from '#tables/superPet/SuperPetConfigLO';
import { SuperPetGalleryConfigLO } from '#tables/superPet/SuperPetGalleryConfigLO';
import { SuperPetIncubateConfigLO } from '#tables/superPet/SuperPetIncubateConfigLO';
import { SuperPetIntelligenceInfoConfigLO } from '#tables/superPet/SuperPetIntelligenceInfoConfigLO';
import { SuperPetSkillLevelConfigLO } from '#tables/superPet/SuperPetSkillLevelConfigLO';
import { SuperPetSkillSlotConfigLO } from '#tables/superPet/SuperPetSkillSlotConfigLO';
import { SuperPetValueConfigLO } from '#tables/superPet/SuperPetValueConfigLO';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { spendHourglasses } from '../game/hourglasses';
import { items } from '../game/records';
import { MINUTE_MS } from '../game/WorldClock';
import {
  addExp,
  addPet,
  devour,
  emptySlot,
  enterKinds,
  findPair,
  findPet,
  limitsOf,
  type Menagerie,
  newMenagerie,
  removePet,
  skillToGain,
  stageOf,
  totalExp,
} from '../superPets/menagerie';
import { growMenagerie } from '../superPets/veteran';
import { bookId, EGGS, Item, KINDS } from '../tables/superPet/beasts';

const missing = () => refuse(ErrorCode.NOT_FOUND);
const eggOf = (id: number) => EGGS.find((egg) => egg.id === id) ?? missing();
const denOf = ({ petInfo }: Menagerie, index: number): DenRecord => petInfo.incubateMap[index] ?? missing();

export default feature<Menagerie, SuperPetCommands>({
  module: Idx.MODULE,
  state: newMenagerie,
  loginData: ({ pets, petInfo }) => ({ pets, petInfo }),
  stages: {
    veteran: growMenagerie,
  },
  holds: {
    SUPER_PET: {
      isOneByOne: true,
      change(menagerie, baseId, amount, player) {
        if (amount < 0) return null;
        const pet = addPet(menagerie, baseId);
        player.tellReached('SUPER_PET_OWNED', menagerie.pets.length);
        player.tellReached('SUPER_PET_LEVEL', pet.level);
        return pet;
      },
    },
    SUPER_PET_SKILL: {
      change({ petInfo: { skillBooks } }, id, amount) {
        const count = (skillBooks[id] ?? 0) + amount;
        if (count < 0) return null;
        skillBooks[id] = count;
        return count;
      },
    },
  },
  attrSource: 'SUPER_PET',
  attrs({ pets, petInfo }) {
    const inBattle = pets.filter((pet) => pet.battle).flatMap((pet) => SuperPetVoData.createVo(pet).getAllAttrs());
    const gallery = SuperPetGalleryConfigLO.get(Math.max(0, ...petInfo.drawGallery))?.fixedValues ?? [];
    return [...inBattle, ...gallery];
  },

  answers: {
    [Idx.INFO]: ({ pets, petInfo }) => ({ pets, petInfo }),

    [Idx.OPEN_INCUBATE]({ petInfo }, { index }, player) {
      if (petInfo.incubateMap[index]) refuse('灵窝已经开启');
      const costs = player.take(SuperPetIncubateConfigLO.get(index)?.costItemList ?? missing());
      petInfo.incubateMap[index] = { baseId: 0, endTime: 0 };
      return { costs };
    },
    [Idx.INCUBATE](menagerie, { index, itemId }, player) {
      const info = denOf(menagerie, index);
      if (info.baseId) refuse('灵窝里已经有蛋了');
      const { seconds } = eggOf(itemId);
      const costs = player.take(items(itemId, 1));
      Object.assign(info, { baseId: itemId, endTime: player.world.now() + seconds * 1000 });
      player.tellReached('SUPER_PET_INCUBATE', 1);
      return { info, costs };
    },
    [Idx.INCUBATE_SPEED_UP](menagerie, { index, itemId, num }, player) {
      const incubateInfo = denOf(menagerie, index);
      const { costs, minutes } = spendHourglasses(player, itemId, num, incubateInfo.endTime);
      incubateInfo.endTime -= minutes * MINUTE_MS;
      return { incubateInfo, costs };
    },
    [Idx.DRAW_INCUBATE](menagerie, { index }, player) {
      const den = denOf(menagerie, index);
      if (!den.baseId || den.endTime > player.world.now()) refuse('还没有孵化完成');
      const [least, most] = eggOf(den.baseId).hatches;
      const kinds = KINDS.filter(({ quality }) => quality >= least && quality <= most);
      const kind = anyOf(kinds);
      Object.assign(den, { baseId: 0, endTime: 0 });
      return player.give({ type: 'SUPER_PET', code: kind.id, amount: 1 });
    },

    [Idx.HANDBOOK_UP](menagerie, { baseIds }, player) {
      const { handbooks, historyStars } = menagerie.petInfo;
      if (baseIds.some((id) => (historyStars[id] ?? 0) <= (handbooks[id] ?? 0))) refuse('图鉴无法提升');
      const rewardResults = baseIds.flatMap((id) =>
        player.give(handbooks[id] ? SuperPetValueConfigLO.HAND_BOO_EXP_COST : SuperPetConfigLO.get(id)?.rewards),
      );
      enterKinds(menagerie, baseIds);
      const { handbooksExp, handbooksLevel } = menagerie.petInfo;
      return { rewardResults, handbooks, handbooksExp, handbooksLevel };
    },
    [Idx.DRAW_GALLERY_REWARD]({ petInfo }, { configIds }, player) {
      if (configIds.some((id) => id > petInfo.handbooksLevel || petInfo.drawGallery.includes(id))) missing();
      petInfo.drawGallery.push(...configIds);
      return player.give(items(Item.FOOD, 200), configIds.length);
    },

    [Idx.BATTLE](menagerie, { petId, battle }, player) {
      const chosen = menagerie.pets.find(({ id }) => id === petId);
      if (!chosen) return bare(ErrorCode.NOT_FOUND);
      for (const pet of menagerie.pets) pet.battle = battle && pet === chosen;
      player.tellReached('SUPER_PET_BATTLE', 1);
      return bare(0);
    },
    [Idx.LEVEL_UP](menagerie, { petId, costNum }, player) {
      const pet = findPet(menagerie, petId);
      if (pet.level >= limitsOf(pet).levelLimit) refuse('灵宠等级已达上限');
      const costs = player.take(SuperPetValueConfigLO.EXP_COST, costNum);
      addExp(pet, costNum);
      player.tellReached('SUPER_PET_LEVEL', pet.level);
      return { pet, costs };
    },
    [Idx.INHERIT](menagerie, { petId, otherPetId }, player) {
      const [pet, other] = findPair(menagerie, petId, otherPetId);
      if (pet.level >= limitsOf(pet).levelLimit) refuse('灵宠等级已达上限');
      addExp(
        pet,
        Math.floor(totalExp(other) * (SuperPetIntelligenceInfoConfigLO.get(stageOf(other))?.inheritRate ?? 0)),
      );
      removePet(menagerie, other);
      player.tellReached('SUPER_PET_LEVEL', pet.level);
      return pet;
    },

    [Idx.SWALLOW](menagerie, { petId, otherPetId, index }, player) {
      const [pet, other] = findPair(menagerie, petId, otherPetId);
      const appointed = index === NO_SLOT ? undefined : (other.skillInfo[index] ?? missing());
      const skill = skillToGain(pet, other, appointed);
      const costs = appointed ? player.take(SuperPetValueConfigLO.SWALLOW_COST) : [];
      devour(menagerie, pet, other, skill);
      return { skill, pet, costs };
    },
    [Idx.SWALLOW_CONFIRM](menagerie, { petId, index }) {
      const pet = findPet(menagerie, petId);
      const skill = pet.swallowSkill ?? missing();
      if (index !== NO_SLOT) Object.assign(pet.skillInfo[index] ?? missing(), skill);
      pet.swallowSkill = null;
      return pet;
    },

    [Idx.OPEN_PET_SKILL_SLOT](menagerie, { petId, index }, player) {
      const pet = findPet(menagerie, petId);
      if (pet.skillInfo[index]) refuse('技能格已经开启');
      const costs = player.take(SuperPetSkillSlotConfigLO.get(index)?.costItemList ?? missing());
      pet.skillInfo[index] = emptySlot();
      return { costs };
    },
    [Idx.SKILL_BOOK_LEARN](menagerie, { petId, skillBookIds, index }, player) {
      const superPetVo = findPet(menagerie, petId);
      const slot = superPetVo.skillInfo[index] ?? missing();
      const { skillId, level } = SuperPetSkillLevelConfigLO.get(skillBookIds) ?? missing();
      const skillLevel = slot.skillId === skillId ? Math.max(level, slot.skillLevel + 1) : level;
      if (skillLevel > limitsOf(superPetVo).skillLevelLimit) refuse('学习的技能等级超过品质上限');
      player.take({ type: 'SUPER_PET_SKILL', code: skillBookIds, amount: 1 });
      Object.assign(slot, { skillId, skillLevel });
      return { superPetVo };
    },
    [Idx.SKILL_BOOK_SEAL](menagerie, { petId, index }, player) {
      const pet = findPet(menagerie, petId);
      const { skillId, skillLevel } = pet.skillInfo[index] ?? missing();
      const book = SuperPetSkillLevelConfigLO.get(bookId(Number(skillId), skillLevel)) ?? missing();
      // The reply only lists what is won, so the price is told by a push of its own.
      player.push(ItemModuleIdx.MODULE, ItemModuleIdx.PUSH_COST_ITEMS, { costs: player.take(book.costItems) });
      pet.skillInfo[index] = emptySlot();
      return player.give({ type: 'SUPER_PET_SKILL', code: book.id, amount: 1 });
    },
  },
});
