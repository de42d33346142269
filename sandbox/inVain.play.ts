import { expect, test, vi } from 'vitest';
import { CorpsTrialModuleIdx } from '#net/protocol/CorpsTrialModuleIdx';
import { CultivationModuleIdx } from '#net/protocol/CultivationModuleIdx';
import { EquipmentModuleIdx } from '#net/protocol/EquipmentModuleIdx';
import { GemstoneModuleIdx } from '#net/protocol/GemstoneModuleIdx';
import { PetModuleIdx } from '#net/protocol/PetModuleIdx';
import { PlayerModuleIdx } from '#net/protocol/PlayerModuleIdx';
import { SuperPetModuleIdx } from '#net/protocol/SuperPetModuleIdx';
import { game } from '#test/driver/GameDriver';
import equipment from './features/equipment';
import gemstone from './features/gemstone';
import martialArts from './features/martialArts';
import pet from './features/pet';
import superPet from './features/superPet';
import { codeOfText } from './game/errorCodes';
import type { Player } from './game/Player';
import { trialOf } from './guild/GuildTrial';
import { ownGuild } from './guild/ownGuild';
import { bookId } from './tables/superPet/beasts';

type Request = [module: number, command: number, args?: object];

/** Requests that would bring a veteran nothing, by the words that refuse them. The client refuses them, too. */
const REQUESTS: Record<string, (player: Player) => Request> = {
  已经激活: ({ role }) => [PlayerModuleIdx.MODULE, PlayerModuleIdx.UNLOCK_ROLE, { roleId: role }],
  已是最低等级(player) {
    const { petId } = player.stateOf(pet).petVoList.find(({ level }) => level === 1) ?? {};
    return [PetModuleIdx.MODULE, PetModuleIdx.PET_RESET, { petId }];
  },
  至少保留一个可洗炼的技能(player) {
    const [washed] = player.stateOf(pet).petVoList;
    for (const buff of Object.values(washed?.buffVos ?? {})) buff.lock = true;
    return [PetModuleIdx.MODULE, PetModuleIdx.SUCCINCT, { petId: washed?.petId }];
  },
  已达到最大锁定数量(player) {
    const soul = player.stateOf(equipment).curEquipInfos.find(({ randomAttrs }) => randomAttrs?.length);
    const lockIds = soul?.randomAttrs?.map((_, index) => index);
    return [EquipmentModuleIdx.MODULE, EquipmentModuleIdx.WASH, { equipId: soul?.id, lockIds }];
  },
  没有可重置的(player) {
    const card = player.stateOf(martialArts).vos.find(({ tierLv, materialIds }) => !tierLv && !materialIds);
    return [CultivationModuleIdx.MODULE, CultivationModuleIdx.BACK, { maId: card?.id }];
  },
  请选择置换类型(player) {
    const gem = player.stateOf(gemstone).singleVos.find(({ level }) => level === 5);
    const args = { gemstoneId: gem?.id, targetBaseId: gem?.baseId, amount: 1 };
    return [GemstoneModuleIdx.MODULE, GemstoneModuleIdx.GEMSTONE_TRANSFORM, args];
  },
  学习的技能等级超过品质上限(player) {
    const [beast] = player.stateOf(superPet).pets;
    const [slot] = Object.values(beast?.skillInfo ?? {});
    Object.assign(slot ?? {}, { skillLevel: 99 });
    const skillBookIds = bookId(Number(slot?.skillId), 1);
    return [SuperPetModuleIdx.MODULE, SuperPetModuleIdx.SKILL_BOOK_LEARN, { petId: beast?.id, skillBookIds, index: 0 }];
  },
  首领已被击杀(player) {
    trialOf(ownGuild(player), player.world).hp = 0;
    return [CorpsTrialModuleIdx.MODULE, CorpsTrialModuleIdx.BUY_CHALLENGE_TIMES];
  },
};

test('what would bring nothing is refused before anything is taken', async () => {
  await game.login({ stages: ['veteran', 'rich'] });
  const { player } = game;
  const take = vi.spyOn(player, 'take');
  for (const [words, requestOf] of Object.entries(REQUESTS)) {
    const [module, command, args = {}] = requestOf(player);
    const feature = player.world.features.answering(module, command);
    const ask = () => feature?.answers?.[command]?.(player.stateOf(feature), args, player);
    expect(ask, words).toThrow(`${codeOfText(words)}`);
  }
  expect(take).not.toHaveBeenCalled();
});
