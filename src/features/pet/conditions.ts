import { type ConditionParsers, numberOf, present, told } from '#model/condition/ConditionParser';
import { PetModule } from './model/PetModule';
import { PetMsg } from './PetMsg';

const hasPet = (content: string) => PetModule.ins.hasPet(numberOf(content));
const whenJoined = told(() => PetModule.ins, PetMsg.ADD_PET);

export const petConditions: ConditionParsers = {
  PET_OWNER: present(hasPet, '获得指定侠客后开放', whenJoined),
  HAS_PET: present(hasPet, '未拥有该侠客', whenJoined),
};
