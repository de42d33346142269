import type { EquipCommands, EquipInfo, EquipRecord, RefineResult } from '#features/equip/records';
import { hostSources } from '#framework/core/hostSources';
import type { Id } from '#framework/requests/Commands';
import { EquipModuleIdx as Idx } from '#net/protocol/EquipModuleIdx';
import { EquipAttrGroupConfigLO } from '#tables/gear/EquipAttrGroupConfigLO';
import { EquipChapterConfigLO } from '#tables/gear/EquipChapterConfigLO';
import { EquipConfigLO } from '#tables/gear/EquipConfigLO';
import { EquipFixedConfigLO } from '#tables/gear/EquipFixedConfigLO';
import { EquipLevelConfigLO } from '#tables/gear/EquipLevelConfigLO';
import { EquipQualityConfigLO } from '#tables/gear/EquipQualityConfigLO';
import { EquipRefineStageConfigLO } from '#tables/gear/EquipRefineStageConfigLO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, merged, type RewardResult } from '../game/records';
import { EQUIP_SLOTS, equipIdOf, GEAR_LEVEL } from '../tables/gear/equipSlots';
import { BLOCKS } from '../tables/hang/mainLine';
import playerFeature from './player';

interface Wardrobe extends EquipInfo {
  historyEquips: number[];
  lastId: number;
  kills: number;
}

export interface Wish {
  type: number;
  quality: number;
  level: number;
}

const TYPES = EQUIP_SLOTS.map((_, index) => index + 1);
const KILLS_A_DROP = 30;
/** Up to this level, for about an hour, offers are few: once the first pieces are worn, each is a clear step up. */
const SETTLED_LEVEL = 60;
const STEP = { afterPieces: 3, killsADrop: 90, rolls: 3, gain: 1.1 };

const equip = feature<Wardrobe, EquipCommands>({
  module: Idx.MODULE,
  state: () => ({
    dailyBuildAmount: 0,
    slotInfos: Object.fromEntries(TYPES.map((equipType) => [equipType, { equipType, level: 1 }])),
    curEquipInfos: [],
    historyEquips: [],
    stage: 1,
    trammelsLevel: 0,
    // Far from the codes of fixed gear, which serve as ids in previews.
    lastId: 100_000,
    kills: 0,
  }),
  loginData: ({ lastId, kills, ...info }): EquipInfo => info,
  stages: {
    /** All of the day's gear has dropped, so no offer interrupts them. */
    veteran(state, player) {
      state.dailyBuildAmount = HangConfigValueLO.DAILY_EQUIP_BUILD_NUM;
      for (const type of TYPES) wear(state, make(state, { type, quality: 6 - (type % 2), level: 120 }).id, player);
    },
    gearDrops(_state, player) {
      player.stateOf(playerFeature).playerVo.level = GEAR_LEVEL;
    },
    /** Plain gear is worn, and eighteen better pieces wait. */
    gearPending(state, player) {
      for (const type of TYPES) wear(state, make(state, { type, quality: 1, level: 10 }).id, player);
      state.curEquipInfos = [];
      for (let i = 0; i < 18; i++) make(state, { type: 1 + (i % 8), quality: 1 + (i % 6), level: 30 + i });
    },
  },
  newDay(state) {
    state.dailyBuildAmount = 0;
  },
  holds: {
    EQUIP: {
      isOneByOne: true,
      /** A piece of a kind, at the player's level, or with fixed values. */
      change(state, code, amount, player) {
        const kind = EquipConfigLO.get(code);
        const fixed = EquipFixedConfigLO.get(code);
        if (amount < 0) return null;
        if (kind) return make(state, { ...kind, level: player.stateOf(playerFeature).playerVo.level });
        if (!fixed) return null;
        const { equipType: type, quality, equipLv: level, equipAttrs, equipRates1, equipRates2 } = fixed;
        return Object.assign(make(state, { type, quality, level }), { equipAttrs, equipRates1, equipRates2 });
      },
    },
  },
  attrSource: 'EQUIP',
  attrs: (state) =>
    wornPieces(state)
      .flatMap((piece) => [piece.equipAttrs, piece.equipRates1, piece.equipRates2])
      .flatMap((attrs) => attrs ?? []),
  answers: {
    [Idx.WEAR_EQUIP](state, { equipId }, player) {
      wear(state, equipId, player);
      return bare(0);
    },
    [Idx.DECOMPOSE_CUR_EQUIP](state, { equipIds }, player) {
      const pieces = equipIds.map((id) => find(state, id));
      state.curEquipInfos = state.curEquipInfos.filter((piece) => !pieces.includes(piece));
      player.tell('EQUIP_DECOMPOSE', pieces.length);
      const yields = pieces.flatMap(({ equipLv }) => amountsOf(EquipLevelConfigLO.get(equipLv)?.decomposeReward));
      return player.give(merged(yields));
    },
    [Idx.REFINE_LEVEL](state, { oneKey }, player) {
      const stage = EquipRefineStageConfigLO.get(state.stage) ?? refuse(ErrorCode.NOT_FOUND);
      const below = Object.values(state.slotInfos).filter(({ level }) => level < stage.maxLevel);
      const raised = below.sort((a, b) => a.level - b.level).slice(0, oneKey ? undefined : 1);
      if (raised.length === 0) refuse(ErrorCode.FAILED);
      const costs = player.take(stage.levelCosts, raised.length);
      for (const slot of raised) slot.level++;
      return refined(state, costs);
    },
    [Idx.REFINE_STAGE](state, _args, player) {
      if (!EquipRefineStageConfigLO.get(state.stage + 1)) refuse(ErrorCode.FAILED);
      const costs = player.take(EquipRefineStageConfigLO.get(state.stage)?.costs);
      state.stage++;
      return refined(state, costs);
    },
    [Idx.TRAMMELS_UP_LEVEL](state) {
      state.trammelsLevel++;
      return bare(0);
    },
  },
});
export default equip;

/** Gives a piece as a drop does. */
export function giveGear(player: Player, wish: Wish): RewardResult[] {
  const records = player.give({ type: 'EQUIP', code: equipIdOf(wish.type, wish.quality), amount: 1 });
  for (const { contents } of records) Object.assign(contents as EquipRecord, rolled(wish));
  player.stateOf(equip).dailyBuildAmount++;
  return records;
}

/** What a kill in that block of the main line drops: now and then a piece, for an empty slot first. */
export function dropGear(player: Player, blockId: number): RewardResult[] {
  const { level } = player.stateOf(playerFeature).playerVo;
  if (level < GEAR_LEVEL) return [];
  const state = player.stateOf(equip);
  const isNew = level < SETTLED_LEVEL;
  // No offer follows right upon another.
  if (isNew && state.curEquipInfos.length > 0) return [];
  const isStep = isNew && wornPieces(state).length >= STEP.afterPieces;
  const block = BLOCKS.find(({ id }) => id === blockId);
  const weights = block && EquipChapterConfigLO.get(block.chapter)?.qualityWeight;
  const isDue =
    state.kills++ % (isStep ? STEP.killsADrop : KILLS_A_DROP) === 0 &&
    state.dailyBuildAmount < HangConfigValueLO.DAILY_EQUIP_BUILD_NUM;
  if (!block || !weights || !isDue) return [];
  const lots = weights.keys.flatMap((quality) => Array<number>(weights.get(quality) ?? 0).fill(Number(quality)));
  if (isStep) return dropStep(player, lots, block.level);
  const type = TYPES.find((each) => !state.slotInfos[each]?.equipInfo) ?? anyOf(TYPES);
  return giveGear(player, { type, quality: anyOf(lots), level: block.level });
}

/** The best of several rolls, for the slot that lacks it most; nothing if the player would hardly feel it. */
function dropStep(player: Player, lots: readonly number[], level: number): RewardResult[] {
  const { slotInfos } = player.stateOf(equip);
  const wornWorth = (type: number) => worthOf(slotInfos[type]?.equipInfo);
  const [type = 1] = [...TYPES].sort((a, b) => wornWorth(a) - wornWorth(b));
  const quality = Math.max(...Array.from({ length: STEP.rolls }, () => anyOf(lots)));
  const isFelt = worthOf({ configId: equipIdOf(type, quality), equipLv: level }) >= STEP.gain * wornWorth(type);
  return isFelt ? giveGear(player, { type, quality, level }) : [];
}

/** What a piece is worth by its level and quality, whatever it has rolled. */
function worthOf(piece?: Pick<EquipRecord, 'configId' | 'equipLv'> | null): number {
  const [base] = EquipLevelConfigLO.get(piece?.equipLv ?? 0)?.baseAttrs ?? [];
  const quality = EquipConfigLO.get(piece?.configId ?? 0)?.quality ?? 0;
  return base ? base.value * (EquipQualityConfigLO.get(quality)?.baseAttrRatio?.get(base.type) ?? 0) : 0;
}

function make(state: Wardrobe, wish: Wish): EquipRecord {
  const piece = { id: ++state.lastId, configId: equipIdOf(wish.type, wish.quality), ...rolled(wish) };
  state.curEquipInfos.push(piece);
  if (!state.historyEquips.includes(piece.configId)) state.historyEquips.push(piece.configId);
  return piece;
}

/** Base attributes within a twentieth of their table's; one extra attribute for every two qualities. */
function rolled({ type, quality, level }: Wish): Omit<EquipRecord, 'id' | 'configId'> {
  const ratios = EquipQualityConfigLO.get(quality)?.baseAttrRatio;
  const base = EquipLevelConfigLO.get(level)?.baseAttrs ?? [];
  const spread = () => 0.95 + 0.1 * hostSources.random();
  const extras = Array.from({ length: Math.floor(quality / 2) }, () => ({
    type: anyOf(EquipAttrGroupConfigLO.getAll()).property,
    value: Math.round(10 * quality * spread()) / 10_000,
  }));
  return {
    equipLv: level,
    equipAttrs: base
      .filter((attr) => EQUIP_SLOTS[type - 1]?.attrs.includes(attr.type))
      .map((attr) => ({ type: attr.type, value: Math.round(attr.value * (ratios?.get(attr.type) ?? 1) * spread()) })),
    equipRates1: extras.slice(0, 2),
    equipRates2: extras.slice(2),
  };
}

function wear(state: Wardrobe, id: Id, player: Player): void {
  const piece = find(state, id);
  const slot = state.slotInfos[EquipConfigLO.get(piece.configId)?.type ?? 0] ?? refuse(ErrorCode.NOT_FOUND);
  state.curEquipInfos = state.curEquipInfos.flatMap((each) => (each === piece ? (slot.equipInfo ?? []) : each));
  slot.equipInfo = piece;
  player.tellReached('EQUIP_WORN', wornPieces(state).length);
}

function wornPieces({ slotInfos }: Wardrobe): EquipRecord[] {
  return Object.values(slotInfos).flatMap(({ equipInfo }) => equipInfo ?? []);
}

function find({ curEquipInfos }: Wardrobe, id: Id): EquipRecord {
  return curEquipInfos.find((piece) => `${piece.id}` === `${id}`) ?? refuse(ErrorCode.NOT_FOUND);
}

function refined({ stage, slotInfos }: Wardrobe, costs: RefineResult['costs']): RefineResult {
  return { stage, slotInfos, costs };
}
