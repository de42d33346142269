import { isDeepStrictEqual } from 'node:util';
import { beforeEach, expect, test } from 'vitest';
import type { BattleFighterVo } from '#battle/sim/data/BattleInitInfo';
import { SHMonsterFighterBuilder } from '#battle/sim/scene/SHMonsterFighterBuilder';
import type { AttrValue } from '#model/attribute/AttrValue';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { HSkillEffectConfigLO } from '#tables/battle/HSkillEffectConfigLO';
import { ModuleSkillConfigLO } from '#tables/battle/ModuleSkillConfigLO';
import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { SHBuffConfigLO } from '#tables/battle/SHBuffConfigLO';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { GuardConfigValueLO } from '#tables/convoy/GuardConfigValueLO';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { GuardPlayerRankConfigLO } from '#tables/convoy/GuardPlayerRankConfigLO';
import { BaseLO } from '#tables/core/BaseLO';
import { Figure, ModelInfo } from '#tables/core/columns';
import type { Field } from '#tables/core/Field';
import { RowLO } from '#tables/core/RowLO';
import type { TableRow } from '#tables/core/TableRow';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { InstallationLevelConfigLO } from '#tables/home/InstallationLevelConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { LotteryGrandConfigLO } from '#tables/loulan/LotteryGrandConfigLO';
import { LotteryGrandRewardConfigLO } from '#tables/loulan/LotteryGrandRewardConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { CharmConfigLO } from '#tables/player/CharmConfigLO';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { KingBattleRankRewardSettingLO } from '#tables/seekWay/KingBattleRankRewardSettingLO';
import { SeekWayScoreRewardConfigLO } from '#tables/seekWay/SeekWayScoreRewardConfigLO';
import { SeekWayValueConfigLO } from '#tables/seekWay/SeekWayValueConfigLO';
import { duel } from '#test/battle/duel';
import { useSampleTables } from '#test/useTables';
import { battleReport } from '../battles/battleReport';
import { damageOf } from '../battles/damageOf';
import { GameWorld } from '../game/GameWorld';
import { amountsOf } from '../game/records';
import { lentArts } from '../martialArts/lentArts';
import { DICE } from './diceBoard/activities';
import { MARTIAL_ARTS } from './martialArts/martialArts';
import { COMPANIONS } from './pet/companions';
import { EGGS } from './superPet/beasts';
import { BOXES } from './treasureBox/boxes';
import { ELIXIRS } from './vein/veins';

// What a text promises happens. Each test goes over all sample rows, so a new row is held to it by being there.

beforeEach(() => useSampleTables());

type Look = typeof ModelInfo.value;

/** The numbers in a text, without those of names and colours. */
const numbersIn = (text: string) =>
  [...text.replace(/<[^>]*>|“[^”]*”|【[^】]*】/g, '').matchAll(/\d+(?:\.\d+)?/g)].map(Number);
/** Whether two numbers agree as exactly as texts can tell. */
const isNear = (a: number, b: number) => Math.abs(a - b) < (a > 100 ? 0.51 : 0.0051);

/** All that decides what a skill does at its level. */
function rowsBehind({ tag, level, skillIds, passiveIds, fixedValues }: TableRow<typeof ModuleSkillConfigLO>) {
  const effectIds = (skillIds ?? []).flatMap((id) => HSkillConfigLO.get(id)?.effectChainIds ?? []);
  const effects = effectIds.flatMap((id) => HSkillEffectConfigLO.get(id) ?? []);
  const isByStar = effects.some(({ type }) => type === 'FORMULA_DAMAGE');
  const star = isByStar ? MartialArtsStarConfigLO.getMultiOne(['baseId', 'star'], [Number(tag), level]) : undefined;
  const passives = (passiveIds ?? []).flatMap((id) => SHPassiveConfigLO.get(id) ?? []);
  return { effects, passives, attrs: fixedValues ?? [], gain: Number.parseFloat(star?.queotiety ?? '0') };
}

function buffsIn(contents: readonly string[]): TableRow<typeof SHBuffConfigLO>[] {
  const buffs = contents.flatMap((content) => content.split(/[,;]/)).flatMap((id) => SHBuffConfigLO.get(id) ?? []);
  return buffs.length > 0 ? [...buffs, ...buffsIn(buffs.map(({ content }) => content))] : [];
}

/** What all tables hold in columns of some kind. */
function cellsOf(isWanted: (field: Field) => boolean) {
  return [...BaseLO.handles.values()].flatMap((table) => {
    const columns = Object.keys(table.columns).filter((name) => isWanted(table.columns[name] as Field));
    const rows = table instanceof RowLO ? table.getAll() : [BaseLO.source?.constantsOf(table.sheetName) ?? {}];
    return (columns.length > 0 ? (rows as readonly Record<string, unknown>[]) : []).flatMap((row) =>
      columns.map((name) => ({ table: table.sheetName, row, cell: row[name] })),
    );
  });
}

test('each level of a building says what it brings', () => {
  const silent = InstallationLevelConfigLO.getAll().filter(({ curEffects }) => !curEffects?.length);
  expect(silent.map(({ installationId, level }) => `${installationId} ${level}`)).toEqual([]);
});

test('each level of a skill does something else than the one before', () => {
  const idle = ModuleSkillConfigLO.getAll().filter((row) => {
    const before = ModuleSkillConfigLO.getMultiOne(['tag', 'level'], [row.tag, row.level - 1]);
    return before && JSON.stringify(rowsBehind(row)) === JSON.stringify(rowsBehind(before));
  });
  expect(idle.map(({ tag, level }) => `${tag} ${level}`)).toEqual([]);
});

test('the numbers in the text of a skill are those of its rows', () => {
  const wrong = ModuleSkillConfigLO.getAll().flatMap((row) => {
    const { effects, passives, attrs, gain } = rowsBehind(row);
    const contents = [...effects, ...passives].map(({ content }) => content);
    const buffs = buffsIn(contents);
    const values = [...contents, ...buffs.map(({ content }) => content)].flatMap(numbersIn);
    const known = [
      ...[...values, ...attrs.map(({ value }) => value)].flatMap((n) => [n, 100 * n, 100 * n * (1 + gain)]),
      ...passives.map(({ cd }) => cd / 1000),
      ...buffs.flatMap(({ time, effectTimes, layer }) => [time / 1000, (time * effectTimes) / 1000, layer]),
    ];
    const text = `${row.desc}${row.buffDesc}`;
    return numbersIn(text).every((said) => known.some((each) => isNear(said, each))) ? [] : text;
  });
  expect(wrong).toEqual([]);
});

test('an attribute that a text names has the value that its row gives', () => {
  const idOf = new Map(PlayValuesLO.getAll().map(({ id, proName }) => [proName, id]));
  const names = [...idOf.keys()].sort((a, b) => b.length - a.length).join('|');
  const promise = new RegExp(`(${names})(?:提高|提升|增加|\\+)([\\d.]+)(%?)`, 'g');
  const wrong = cellsOf(({ chain }) => chain.join() === 'Array,FixedValue').flatMap(({ table, row, cell }) => {
    // Skills name what their buffs do as well.
    const attrs = table === ModuleSkillConfigLO.sheetName ? [] : ((cell as readonly AttrValue[] | undefined) ?? []);
    const texts = Object.values(row).filter((each) => typeof each === 'string');
    const promises = texts.flatMap((text) => [...text.replace(/<[^>]*>/g, '').matchAll(promise)]);
    return promises.flatMap(([said, name = '', number, percent]) => {
      const given = attrs.filter(({ type }) => type === idOf.get(name));
      const isKept = given.some(({ value }) => isNear(Number(number), value * (percent ? 100 : 1)));
      return given.length === 0 || isKept ? [] : `${table} ${row['id']}: ${said}`;
    });
  });
  expect(wrong).toEqual([]);
});

test('each attribute, raised alone, changes a fight in which it counts', () => {
  const attributes = PlayValuesLO.getAll().filter(({ type }) => type);
  // Neither sure nor out of reach, so that it matters what raises or lowers a chance.
  const chances = { CRITICAL: 0.6, DODGE: 0.4, BLOCK_RATE: 0.6, LIFE_HIT: 0.4, CRIT_DAMAGE: 0.4 };
  const usual = {
    ...Object.fromEntries(attributes.flatMap(({ id, isRate }) => (isRate ? [[id, 0.1]] : []))),
    ...chances,
  };
  const side = (fighter: BattleFighterVo | null | undefined, more: Record<string, number> = {}) => ({
    ...fighter,
    units: (fighter?.units ?? []).map((unit) => {
      const values: Record<string, number> = { ...unit.values, ...usual, ATTACK: 900, HP: 60_000, HP_MAX: 60_000 };
      for (const [type, value] of Object.entries(more)) values[type] = (values[type] ?? 0) + value;
      const battleMAInfoVos = unit.battleMAInfoVos?.map((art) => ({ ...art, attrs: { BING: 9, HUO: 9, XUAN: 9 } }));
      return { ...unit, values, battleMAInfoVos };
    }),
  });
  const outcome = (type: string, more?: Record<string, number>) => {
    const { attackerVo, defendVo } = duel(type);
    const battle = { type, attacker: side(attackerVo, more), defender: side(defendVo), seed: 5 };
    const { attackRecorder, defendRecorder } = battleReport(new GameWorld([]), battle);
    return JSON.stringify([attackRecorder, defendRecorder]);
  };
  // Some attributes count only against other players.
  const plain = ['TEST', 'CROSS_ARENA'].map((type) => ({ type, usually: outcome(type) }));
  const idle = attributes.filter(({ id, isRate }) =>
    plain.every(({ type, usually }) => outcome(type, { [id]: isRate ? 0.3 : 500 }) === usually),
  );
  expect(idle.map(({ id }) => id)).toEqual([]);
});

/** One hero with this art alone against one without any. */
function fightWithArt(star: TableRow<typeof MartialArtsStarConfigLO> | undefined, own: Record<string, number> = {}) {
  const { attackerVo, defendVo } = duel();
  const art =
    star && SHMonsterFighterBuilder.ins.buildBattleSkill(star, MartialArtsConfigLO.get(star.baseId), 1, undefined);
  const [attacker, defender] = [attackerVo, defendVo].map((fighter) => ({
    ...fighter,
    immortalInfos: [],
    units: (fighter?.units ?? []).slice(0, 1).map((unit) => ({
      ...unit,
      values: { ...unit.values, HP: 1e7, HP_MAX: 1e7, ...(fighter === attackerVo && own) },
      battleMAInfoVos: art && fighter === attackerVo ? [art] : [],
      skillIds: ['DAO_NORMAL'],
    })),
  }));
  return battleReport(new GameWorld([]), {
    type: 'TEST',
    attacker: attacker ?? {},
    defender: defender ?? {},
    seed: 1,
  });
}

test('a martial art that strikes does more harm at its last star than at its first', () => {
  const harmAt = (star: TableRow<typeof MartialArtsStarConfigLO> | undefined) =>
    damageOf(fightWithArt(star).attackRecorder);
  const weak = MARTIAL_ARTS.filter(({ id, power }) => {
    const stars = MartialArtsStarConfigLO.getMulti(['baseId'], [id]);
    return power > 0 && harmAt(stars.at(-1)) <= harmAt(stars[0]);
  });
  expect(weak.map(({ name }) => name)).toEqual([]);
});

test('an art that heals does so by the bonus of its user', () => {
  const healedWith = (bonus: number) => {
    const [star] = MartialArtsStarConfigLO.getMulti(['baseId'], [29]);
    const { allReports } = fightWithArt(star, { HP: 5e6, HEAL_BONUS: bonus });
    const heal = allReports?.find((record) => record.type === 'EFFECT');
    return (heal && 'id2AttrChange' in heal && heal.id2AttrChange?.['A1']?.HP) || 0;
  };
  expect(healedWith(0)).toBeGreaterThan(0);
  expect(healedWith(0.5)).toBe(1.5 * healedWith(0));
});

test('all figures together bring the highest charm that has a bonus', () => {
  const most = PlayerRoleConfigLO.getAll().reduce((sum, { charmValue }) => sum + charmValue, 0);
  expect(CharmConfigLO.getLast()?.id).toBeLessThan(most);
});

test('an art that is lent, or that a fighter of the tables has, has its star', () => {
  const lent = Object.values(lentArts()).map(({ baseId, star }) => ({ baseId, star }));
  expect(
    lent.filter(({ baseId, star }) => !MartialArtsStarConfigLO.getMultiOne(['baseId', 'star'], [baseId, star])),
  ).toEqual([]);
  const ofFighters = MonsterFighterLO.getAll().flatMap(({ maStarId, fuzhuMaStarId }) => [
    ...(maStarId ?? []),
    ...(fuzhuMaStarId ?? []),
  ]);
  expect(ofFighters.filter((id) => !MartialArtsStarConfigLO.has(id))).toEqual([]);
});

test('every figure that a row names exists', () => {
  const named = [
    ...cellsOf((field) => field === Figure),
    ...cellsOf((field) => field === ModelInfo).map((each) => ({ ...each, cell: (each.cell as Look).modelId })),
  ];
  const unknown = named.filter(({ cell }) => cell && !RoleSkinLO.has(Number(cell)));
  expect(unknown.map(({ table, row, cell }) => `${table} ${row['id']}: ${cell}`)).toEqual([]);
});

test('every item that can be won or bought has a use', () => {
  const codesIn = (kind: string) => {
    const cells = cellsOf(({ chain }) => chain.some((token) => token.startsWith(kind))).map(
      ({ cell }) => JSON.stringify(cell) ?? '',
    );
    return new Set(
      // The type is a name where another test has loaded the classes of prices.
      cells.flatMap((cell) => [...cell.matchAll(/"type":(?:2|"ITEM"),"code":(\d+)/g)].map(([, code]) => Number(code))),
    );
  };
  const prices = codesIn('CostSO');
  // These things are put where they belong, not paid.
  const laidIn = [
    DICE,
    ...EGGS.map(({ id }) => id),
    ...ELIXIRS.map(({ id }) => id),
    ...COMPANIONS.map(({ fragment }) => fragment),
  ];
  const idle = [...codesIn('RewardSO')].filter(
    (id) => !prices.has(id) && !laidIn.includes(id) && !ItemConfigLO.get(id)?.useType,
  );
  expect(idle.map((id) => `${id} ${ItemConfigLO.get(id)?.name}`)).toEqual([]);
});

test('each box may hold something of the rank that its text names', () => {
  const rankOf = (type: string, code: number) =>
    type === 'MARTIAL_ARTS'
      ? (MartialArtsStarConfigLO.get(code)?.star ?? 0) - 1
      : (ItemConfigLO.get(code)?.quality ?? 0);
  const poor = BOXES.filter(({ finds }, index) =>
    finds.flatMap((each) => amountsOf(each)).every(({ type, code }) => rankOf(type, code) <= index),
  );
  expect(poor.map(({ name }) => name)).toEqual([]);
});

test('what an event announces is among what it brings', () => {
  const hunts = LotteryGrandConfigLO.getAll().map(({ poolId, rewards }) => ({
    shown: rewards,
    brought: LotteryGrandRewardConfigLO.getMulti(['poolId'], [poolId]).map((row) => row.rewards),
  }));
  const convoys = {
    shown: GuardConfigValueLO.PERVIEW_REWARD,
    brought: [
      ...GuardPlayerRankConfigLO.getAll().map(({ rewards }) => rewards),
      ...GuardGoodsConfigLO.getAll().map(({ lowRewards }) => lowRewards),
    ],
  };
  const duels = {
    shown: SeekWayValueConfigLO.PERVIEW_REWARD,
    brought: [...KingBattleRankRewardSettingLO.getAll(), ...SeekWayScoreRewardConfigLO.getAll()].map(
      ({ rewards }) => rewards,
    ),
  };
  const vain = [...hunts, convoys, duels].flatMap(({ shown, brought }) => {
    const all = brought.flatMap((each) => amountsOf(each));
    return amountsOf(shown).filter((each) => !all.some((one) => isDeepStrictEqual(one, each)));
  });
  expect(vain).toEqual([]);
});

test('each victory on the main line raises what the idle battle yields', () => {
  const vain = HangBlocksSettingLO.getAll().filter(({ idleEnemyReward, nextId }) => {
    const next = amountsOf(HangBlocksSettingLO.get(nextId)?.idleEnemyReward);
    return next.some(({ amount }, index) => amount <= (amountsOf(idleEnemyReward)[index]?.amount ?? 0));
  });
  expect(vain.map(({ lvName }) => lvName)).toEqual([]);
});
