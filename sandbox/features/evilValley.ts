import type { BattleUploadVo } from '#battle/sim/data/BattleRecords';
import type { EvilValleyCommands, EvilValleyInfo, EvilValleyVerdict } from '#features/evilValley/records';
import { withIds } from '#framework/tally';
import { EvilValleyModuleIdx as Idx } from '#net/protocol/EvilValleyModuleIdx';
import { EvilValleyAchievementConfigLO } from '#tables/evilValley/EvilValleyAchievementConfigLO';
import { EvilValleyBlockConfigLO } from '#tables/evilValley/EvilValleyBlockConfigLO';
import { EvilValleyGlobalConfigLO } from '#tables/evilValley/EvilValleyGlobalConfigLO';
import { battleInitInfo } from '../battles/battleReport';
import { monsterFighter } from '../battles/heroFighter';
import { lineupFighters } from '../battles/lineupFighters';
import { castMember } from '../cast/cast';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { GameWorld } from '../game/GameWorld';
import type { Player } from '../game/Player';
import { type Amount, amountsOf, merged } from '../game/records';
import { defineRanking, standingsOf } from '../ranking/boards';
import { BLOCKS, COURAGE, QUICK_SECONDS, StarCondition } from '../tables/evilValley/valley';
import lineup from './lineup';
import { baseVoOf } from './player';
import vitality from './vitality';

interface Valley extends Omit<EvilValleyInfo, 'maxStarNum'> {
  /** The block that is being fought for. */
  attacked: number;
  /** The side that wins from now on: the other one comes worn out. */
  winner?: 'A' | 'D';
}

const RANKING = 'EVIL_VALLEY';
/** The stars of the best player of the server. */
const BEST_STARS = 58;

const rowOf = (blockId: number) => EvilValleyBlockConfigLO.get(blockId) ?? refuse(ErrorCode.NOT_FOUND);
const starsOf = ({ chapterStarNumMap }: Valley) =>
  Object.values(chapterStarNumMap).reduce((sum, stars) => sum + stars, 0);

defineRanking(RANKING, { top: BEST_STARS, own: (player) => starsOf(player.stateOf(evilValley)) });

/** The most stars that anybody on the server has. */
const mostStars = (world: GameWorld): number =>
  Math.max(BEST_STARS, ...world.allPlayers().map((player) => starsOf(player.stateOf(evilValley))));
/** By achievement, the player who was the first to have more stars than the cast. */
const newFirsts = () => new Map<number, Player>();

/** What every victory over a block with this many stars earns, and every sweep. */
function earned(row: ReturnType<typeof rowOf>, stars = 1): Amount[] {
  const ofStars = [row.oneStarReward, row.twoStarReward, row.threeStarReward][stars - 1];
  return [...amountsOf(ofStars), ...amountsOf(row.sweepPreviewRewards)];
}

function win(valley: Valley, blockId: number, stars: number): void {
  const { chapter } = rowOf(blockId);
  const gained = Math.max(0, stars - (valley.blockStarNumMap[blockId] ?? 0));
  valley.blockStarNumMap[blockId] = (valley.blockStarNumMap[blockId] ?? 0) + gained;
  valley.chapterStarNumMap[chapter] = (valley.chapterStarNumMap[chapter] ?? 0) + gained;
}

/** Tells everybody when the player has more stars than anybody had before. */
function tellRecord(player: Player, before: number): void {
  const { world } = player;
  const stars = starsOf(player.stateOf(evilValley));
  if (stars <= before) return;
  for (const { id } of EvilValleyGlobalConfigLO.getAll()) {
    if (before < id && id <= stars) world.shared(newFirsts).set(id, player);
  }
  for (const each of world.allPlayers()) each.push(Idx.MODULE, Idx.PUSH_MAX_STAR_NUM_CHANGE, stars);
}

function conditionsMet({ costTime, attackerUploadVos }: BattleUploadVo): number[] {
  const heroes = attackerUploadVos.map(({ unitUploadVos }) => unitUploadVos[0]);
  return [
    ...(costTime <= QUICK_SECONDS * 1000 ? [StarCondition.QUICK] : []),
    ...(heroes.every((hero) => !hero || hero.curHp > 0) ? [StarCondition.HEALTHY] : []),
  ];
}

const evilValley = feature<Valley, EvilValleyCommands>({
  module: Idx.MODULE,
  state: () => ({
    attacked: 0,
    blockStarNumMap: {},
    chapterStarNumMap: {},
    drawPersonIds: [],
    drawGlobalIds: [],
    blockConditionMap: {},
  }),
  loginData: ({ attacked, winner, ...info }, { world }) => ({ ...info, maxStarNum: mostStars(world) }),
  stages: {
    /** One chapter is completed, the next one begun; the stamina isn't full. */
    veteran(valley, player) {
      for (const { id, chapter, step } of BLOCKS) {
        if (chapter.id > 2 || (chapter.id === 2 && step > 3)) continue;
        const stars = chapter.id === 1 && step % 4 !== 3 ? 3 : 2;
        win(valley, id, stars);
        valley.blockConditionMap[id] = stars === 3 ? Object.values(StarCondition) : [StarCondition.HEALTHY];
      }
      valley.drawPersonIds = [10, 11, 12];
      valley.drawGlobalIds = [10];
      const courage = player.stateOf(vitality).vitalityInfos.find(({ id }) => id === COURAGE);
      if (courage) courage.value = 42;
    },
    /** All but the last block of the second chapter. */
    valleyChapterEnd(valley) {
      for (const { id, chapter, step } of BLOCKS) if (chapter.id === 2 && step < 11) win(valley, id, 3);
    },
    valleyWins(valley) {
      valley.winner = 'A';
    },
    valleyLoses(valley) {
      valley.winner = 'D';
    },
    noLineups(_valley, player) {
      player.stateOf(lineup).lineupInfos = {};
    },
  },
  answers: {
    [Idx.ATTACK](valley, { blockId }, player) {
      const row = rowOf(blockId);
      const costs = player.take(row.costItems);
      player.tell('EVIL_VALLEY');
      valley.attacked = blockId;
      // The enemy of the block before stands at this one's side.
      const before = EvilValleyBlockConfigLO.get(blockId - 1);
      const defender = [row, ...(before ? [before] : [])].map(({ monsterId }) => monsterFighter(monsterId));
      const attacker = lineupFighters(player, 'EVIL_VALLEY');
      const battle = { type: 'EVIL_VALLEY', attacker, defender, ...(valley.winner && { winner: valley.winner }) };
      return { battleInitInfo: battleInitInfo(player.world, battle), costs };
    },
    [Idx.SWEEP](valley, { blockId }, player) {
      const row = rowOf(blockId);
      const stars = valley.blockStarNumMap[blockId] ?? refuse('关卡请先通关');
      const costs = player.take(row.costItems);
      player.tell('EVIL_VALLEY');
      return { rewardResults: player.give(merged(earned(row, stars))), costs };
    },
    [Idx.DRAW_PERSON_ACHIEVEMENT](valley, { achievementIds }, player) {
      const rows = achievementIds.map((id) => EvilValleyAchievementConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND));
      const isDue = rows.every(({ chapterId, starNum }) => (valley.chapterStarNumMap[chapterId] ?? 0) >= starNum);
      if (!isDue || rows.some(({ id }) => valley.drawPersonIds.includes(id))) refuse('奖励无法领取');
      valley.drawPersonIds = withIds(valley.drawPersonIds, ...achievementIds);
      return player.give(rows.flatMap(({ rewards }) => amountsOf(rewards)));
    },
    [Idx.DRAW_SERVICE_ACHIEVEMENT](valley, { achievementIds }, player) {
      const rows = achievementIds.map((id) => EvilValleyGlobalConfigLO.get(id) ?? refuse(ErrorCode.NOT_FOUND));
      if (rows.some(({ id }) => id > mostStars(player.world) || valley.drawGlobalIds.includes(id)))
        refuse('奖励无法领取');
      valley.drawGlobalIds = withIds(valley.drawGlobalIds, ...achievementIds);
      return player.give(rows.flatMap(({ rewards }) => amountsOf(rewards)));
    },
    [Idx.GET_LINEUP_INFO]: () => null,
    [Idx.GET_GLOBAL_INFO](_valley, _args, player) {
      const most = mostStars(player.world);
      const reached = EvilValleyGlobalConfigLO.getAll().filter(({ id }) => id <= most);
      const firsts = player.world.shared(newFirsts);
      const { entries } = standingsOf(player, RANKING);
      return Object.fromEntries(
        reached.map(({ id }, index) => {
          const able = entries.flatMap(({ value, playerVo }) => (value >= id && castMember(playerVo?.id ?? 0)) || []);
          const { name, roleId } = able[index % able.length]?.baseVo ?? baseVoOf(firsts.get(id) ?? player);
          return [id, { name, roleId }];
        }),
      );
    },
  },
  battles: {
    EVIL_VALLEY(valley, { isWin, upload }, player): EvilValleyVerdict {
      const { attacked } = valley;
      const passConditionIds = isWin ? conditionsMet(upload) : [];
      const isFirst = isWin && !valley.blockStarNumMap[attacked];
      const met = withIds(valley.blockConditionMap[attacked], ...passConditionIds).map(Number);
      valley.blockConditionMap[attacked] = met;
      if (!isWin) return { starNum: 0, passConditionIds };
      const starNum = 1 + passConditionIds.length;
      const row = rowOf(attacked);
      const record = mostStars(player.world);
      win(valley, attacked, starNum);
      tellRecord(player, record);
      player.tell('EVIL_VALLEY_WON');
      const first = amountsOf(isFirst ? row.firstReward : undefined);
      const won = merged([...first, ...earned(row, valley.blockStarNumMap[attacked])]);
      return { starNum, passConditionIds, rewardResults: player.give(won) };
    },
  },
});
export default evilValley;
