import { attrLevel, attrRow, eventTotalBaseAttrsObj } from '#features/petDungeon/attributes';
import { levelAfter } from '#features/petDungeon/levels';
import type { DungeonVerdict, PetDungeonCommands, PetDungeonInfo } from '#features/petDungeon/records';
import { newDungeonInfo, newRun } from '#features/petDungeon/run/newRun';
import { SuperPetVoData } from '#features/superPet/model/SuperPetVoData';
import { PetDungeonModuleIdx as Idx } from '#net/protocol/PetDungeonModuleIdx';
import { PDPetTypeConfigLO } from '#tables/petDungeon/PDPetTypeConfigLO';
import { PetDungeonAchieveConfigLO } from '#tables/petDungeon/PetDungeonAchieveConfigLO';
import { PetDungeonAttrScoreConfigLO } from '#tables/petDungeon/PetDungeonAttrScoreConfigLO';
import { PetDungeonLvConfigLO } from '#tables/petDungeon/PetDungeonLvConfigLO';
import { PetDungeonRankConfigLO } from '#tables/petDungeon/PetDungeonRankConfigLO';
import { PetDungeonValueConfigLO } from '#tables/petDungeon/PetDungeonValueConfigLO';
import { battleInitInfo } from '../battles/battleReport';
import { heroFighter, monsterFighter } from '../battles/heroFighter';
import { levelOf } from '../functions/levels';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';
import { DAY_MS } from '../game/WorldClock';
import {
  beginDay,
  currentRow,
  dealBuffs,
  type Expedition,
  enter,
  finish,
  gainExp,
  goOn,
  growLife,
  isBossAhead,
  met,
  packRewards,
  winBox,
} from '../petDungeon/expedition';
import { defineRanking } from '../ranking/boards';
import { mailPlaceReward } from '../ranking/mailPlaceReward';
import { Item, LEVELS, schoolId, TOKENS_A_DAY } from '../tables/petDungeon/dungeon';
import { fillUp } from './item';
import { mailUnclaimed } from './mail';
import playerFeature from './player';
import superPet from './superPet';

const SEASON_DAYS = 14;
const RANKING = 'PET_DUNGEON';

/** How much of the pack comes home. */
const packSizeOf = (expedition: Expedition, player: Player) =>
  PetDungeonValueConfigLO.SELECT_REWARD_AMOUNT +
  (PDPetTypeConfigLO.get(petOf(expedition, player)?.baseId ?? 0)?.addPackSize ?? 0);

/** All days are over and the boss is beaten. */
const isWon = ({ curHp, finishEvent, monsterId, days, level, eventIndex, lvEventIds }: Expedition) =>
  curHp > 0 && finishEvent && !monsterId && days === LEVELS[level]?.days && eventIndex === lvEventIds.length - 1;

function passLevel(expedition: Expedition): void {
  expedition.level = levelAfter(expedition.level);
  expedition.historyLv = Math.max(expedition.historyLv, expedition.level);
  expedition.lv2MaxDays[expedition.level] = expedition.days;
}

/**
 * A new season begins at the first level; what was raised stays. A run that it ends brings its latest finds home, and
 * counts if it was won.
 */
function inSeason(expedition: Expedition, player: Player): Expedition {
  const now = player.world.now();
  if (expedition.seasonTime > now) return expedition;
  if (expedition.seasonTime > 0) {
    if (isWon(expedition)) passLevel(expedition);
    mailPlaceReward(player, {
      type: RANKING,
      rows: PetDungeonRankConfigLO.getAll().map(({ id: rank, rewards }) => ({ rank, rewards })),
      title: '秘境赛季奖励',
      greeting: '上一赛季的侠客秘境，少侠名列',
    });
    mailUnclaimed(player, '秘境所得', [{ rewards: expedition.pack.slice(-packSizeOf(expedition, player)) }]);
  }
  const seasonTime = new Date(now + SEASON_DAYS * DAY_MS).setHours(0, 0, 0, 0);
  return Object.assign(expedition, newRun(), { seasonTime, level: 0, lv2MaxDays: {} });
}

const isOpen = (player: Player) => player.stateOf(playerFeature).playerVo.level >= levelOf('PET_DUNGEON');

function infoOf(expedition: Expedition, player: Player): PetDungeonInfo | null {
  if (!isOpen(player)) return null;
  const { dealt: _dealt, nextBuffIds: _next, isFound: _isFound, ...info } = inSeason(expedition, player);
  return structuredClone(info);
}

const petOf = ({ petId }: Expedition, player: Player) =>
  player.stateOf(superPet).pets.find(({ id }) => `${id}` === `${petId}`);

/** The hero with the strength of the run, and the pet beside them. */
function fighterOf(expedition: Expedition, player: Player) {
  const { id, name, role } = player;
  const { level } = player.stateOf(playerFeature).playerVo;
  const fighter = heroFighter({ id, name, role, level }, schoolId(expedition.wearSkillId));
  const [hero] = fighter.units;
  const { curHp, maxHp } = expedition;
  const pet = petOf(expedition, player);
  const attrs = eventTotalBaseAttrsObj(expedition);
  // The pet's skill strengthens the hero.
  for (const { type, value } of pet ? SuperPetVoData.createVo(pet).getActiveSkillVo().getAttrs() : []) {
    attrs[type] = (attrs[type] ?? 0) + value;
  }
  hero.values = { ...attrs, HP: curHp, HP_MAX: maxHp, MP: 1000, MP_MAX: 1000 };
  if (!pet) return fighter;
  const model = { baseId: pet.baseId, model: pet.baseId, level: pet.level, fight: 0, unitType: 'PET' as const };
  fighter.units.push({ id: 'pet', unitModelInfo: model, values: { ...hero.values } });
  return fighter;
}

const petDungeon = feature<Expedition, PetDungeonCommands>({
  module: Idx.MODULE,
  state: (player) => inSeason({ ...newDungeonInfo(), dealt: 0, nextBuffIds: [], isFound: false }, player),
  loginData: infoOf,
  stages: {
    /** The third level is to be played: it has days enough for all that can be met. */
    veteran(expedition, player) {
      Object.assign(expedition, {
        level: 2,
        historyLv: 4,
        drawAchieveIds: [1, 2],
        lv2MaxDays: { 1: 2, 2: 4 },
        attr2Lv: { HP: 6, ATTACK: 6, DEFEND: 4 },
        attrScore: 580,
      });
      player.give(`2_${Item.JADE}_800,2_${Item.TOKEN}_20`);
    },
    /** A fresh run on its second day, before a monster that guards a box. */
    petDungeonRun(expedition, player) {
      expedition.petId = player.stateOf(superPet).pets[0]?.id ?? null;
      enter(expedition);
      Object.assign(expedition, { wearSkillId: expedition.waitSelectSkillIds[0], waitSelectSkillIds: [] });
      beginDay(expedition);
      while (expedition.days < 2 || currentRow(expedition)?.eventType !== 'MONSTER_BUFF') {
        if (expedition.waitSelectBuffIds.length > 0) expedition.obtainBuffIds.push(1);
        expedition.waitSelectBuffIds = [];
        packRewards(expedition);
        finish(expedition, { exp: currentRow(expedition)?.exp ?? 0, buffId: 1 });
        if (expedition.eventIndex < expedition.lvEventIds.length - 1) goOn(expedition);
        else beginDay(expedition);
      }
    },
    /** The present event is over, and the next one can be asked for. */
    petDungeonRest(expedition) {
      finish(expedition);
    },
    /** The same box, won and not yet opened. */
    petDungeonBox(expedition) {
      expedition.waitSelectBuffIds = dealBuffs(expedition);
    },
    /** The next blow kills the hero. */
    petDungeonFaint(expedition) {
      expedition.curHp = 1;
    },
    /** All days are over. */
    petDungeonBoss(expedition) {
      const days = LEVELS[expedition.level]?.days ?? 1;
      Object.assign(expedition, { days, eventIndex: expedition.lvEventIds.length - 1, waitSelectBuffIds: [] });
      finish(expedition);
    },
    petDungeonPassed(expedition) {
      Object.assign(expedition, newRun(), { level: LEVELS.length, historyLv: LEVELS.length });
    },
  },
  newDay(expedition, player) {
    if (!isOpen(player)) return;
    inSeason(expedition, player);
    fillUp(player, Item.TOKEN, TOKENS_A_DAY);
  },
  /** The first day's tokens come with the level, as the main line may be far behind it. */
  hears(expedition, { what }, player) {
    if (what !== 'LEVEL' || expedition.isFound || !isOpen(player)) return;
    expedition.isFound = true;
    fillUp(player, Item.TOKEN, TOKENS_A_DAY);
  },
  answers: {
    [Idx.GET_MODULE_INFO]: (expedition, _args, player) => ({ loginInfo: infoOf(expedition, player) }),
    [Idx.ENTRY](expedition, _args, player) {
      if (expedition.curHp > 0 || expedition.pack.length > 0) refuse('上一次探索还没有结束');
      if (!PetDungeonLvConfigLO.has(levelAfter(expedition.level))) refuse('已通关全部关卡');
      const costs = player.take(PetDungeonValueConfigLO.ENTRY_COST);
      enter(expedition);
      player.tell('PET_DUNGEON_ENTRY');
      return { curHp: expedition.curHp, waitSelectSkillIds: [...expedition.waitSelectSkillIds], costs };
    },
    [Idx.SELECT_SKILL](expedition, { index }) {
      const wearSkillId = expedition.waitSelectSkillIds[index] ?? refuse(ErrorCode.NOT_FOUND);
      Object.assign(expedition, { wearSkillId, waitSelectSkillIds: [] });
      return bare(0);
    },
    [Idx.NEXT_DAY](expedition) {
      if (expedition.curHp <= 0) refuse('灵宠已经倒下');
      beginDay(expedition);
      return { days: expedition.days, eventIds: [...expedition.lvEventIds], ...met(expedition) };
    },
    [Idx.EXPLORE](expedition) {
      if (!expedition.finishEvent || expedition.curHp <= 0) refuse('眼前的事还没有了结');
      goOn(expedition);
      return met(expedition);
    },
    [Idx.FINISH_EVENT](expedition) {
      const row = currentRow(expedition);
      if (!row || expedition.finishEvent || !['BOX', 'REWARD', 'TREATMENT'].includes(row.eventType)) {
        return refuse('眼前的事还没有了结');
      }
      const healed = Math.round(Number(row.content) * expedition.maxHp);
      expedition.curHp = Math.min(expedition.maxHp, expedition.curHp + healed);
      const rewards = packRewards(expedition);
      finish(expedition, { exp: row.exp, rewards });
      return { ...gainExp(expedition, row.exp), rewards, eventData: healed ? expedition.curHp : null };
    },
    [Idx.SELECT_BUFF](expedition, { buffIndex }) {
      const buffId = expedition.waitSelectBuffIds[buffIndex] ?? refuse(ErrorCode.NOT_FOUND);
      Object.assign(expedition, { waitSelectBuffIds: expedition.nextBuffIds, nextBuffIds: [] });
      expedition.obtainBuffIds.push(buffId);
      const row = expedition.finishEvent ? undefined : currentRow(expedition);
      // The experience of a box has come with its battle.
      const exp = row?.eventType === 'BUFF' ? row.exp : 0;
      if (row) finish(expedition, { exp: row.exp, buffId, rewards: amountsOf(row.rewards) });
      const gains = exp ? gainExp(expedition, exp) : { waitSelectBuffIds: [...expedition.waitSelectBuffIds] };
      return { ...gains, ...growLife(expedition) };
    },
    [Idx.CHALLENGE](expedition, _args, player) {
      const { monsterId, curHp } = expedition;
      if (!monsterId || curHp <= 0) refuse('这里没有对手');
      const battle = {
        type: 'PET_DUNGEON',
        attacker: fighterOf(expedition, player),
        defender: monsterFighter(monsterId),
      };
      return { battleInitInfo: battleInitInfo(player.world, battle) };
    },
    [Idx.SELECT_PACK_REWARD](expedition, { packIndexs }, player) {
      const { pack, curHp } = expedition;
      if (packIndexs.length > packSizeOf(expedition, player)) refuse('已达最大容量');
      if (curHp > 0 && !isWon(expedition)) refuse('探索还没有结束');
      const kept = [...new Set(packIndexs)].map((index) => pack[index] ?? refuse(ErrorCode.NOT_FOUND));
      if (curHp > 0) passLevel(expedition);
      Object.assign(expedition, newRun());
      return { rewardResults: player.give(kept), loginInfo: infoOf(expedition, player) ?? {} };
    },
    [Idx.UPGRADE_ATTR](expedition, { attr }, player) {
      const level = attrLevel(expedition, attr);
      const cost = attrRow(attr, level)?.costItem ?? refuse('已达到最高等级');
      const costs = player.take(cost);
      const before = expedition.attrScore;
      expedition.attrScore += cost.amount;
      expedition.attr2Lv[attr] = level + 1;
      const reached = PetDungeonAttrScoreConfigLO.getAll().filter(
        ({ id, rewards }) => rewards && id > before && id <= expedition.attrScore,
      );
      const rewardResults = reached.flatMap(({ rewards }) => player.give(rewards));
      return { costs, rewardResults, ...growLife(expedition) };
    },
    [Idx.DRAW_ACHIEVEMENT_REWARD](expedition, { achievementId }, player) {
      const row = PetDungeonAchieveConfigLO.get(achievementId) ?? refuse(ErrorCode.NOT_FOUND);
      if (achievementId > expedition.historyLv || expedition.drawAchieveIds.includes(achievementId)) {
        refuse(ErrorCode.FAILED);
      }
      expedition.drawAchieveIds.push(achievementId);
      return player.give(row.rewards);
    },
    [Idx.SELECT_PET](expedition, { petId }, player) {
      expedition.petId = petId;
      if (`${petId}` === '-1') expedition.petId = null;
      else if (!petOf(expedition, player)) refuse(ErrorCode.NOT_FOUND);
      return bare(0);
    },
  },
  battles: {
    PET_DUNGEON(expedition, { isWin, upload }): DungeonVerdict {
      const left = Math.round(upload.attackerUploadVo?.unitUploadVos[0]?.curHp ?? 0);
      if (isBossAhead(expedition)) {
        expedition.curHp = isWin ? Math.max(1, left) : 0;
        if (isWin) expedition.monsterId = 0;
        return { isWin, curHp: expedition.curHp };
      }
      const row = currentRow(expedition);
      expedition.curHp = Math.max(isWin ? 1 : 0, left);
      if (!isWin) {
        finish(expedition);
        return { isWin, curHp: expedition.curHp };
      }
      const rewards = packRewards(expedition);
      if (row?.eventType === 'MONSTER_BUFF') {
        expedition.monsterId = 0;
        return { isWin, curHp: expedition.curHp, rewards, ...winBox(expedition, row.exp) };
      }
      finish(expedition, { exp: row?.exp ?? 0, rewards });
      return { isWin, curHp: expedition.curHp, rewards, ...gainExp(expedition, row?.exp ?? 0) };
    },
  },
});

export default petDungeon;

defineRanking(RANKING, { top: LEVELS.length, own: (player) => player.stateOf(petDungeon).level });
