import type { EquipmentCommands, EquipmentInfo, SoulRecord, SoulSlotInfo } from '#features/equipment/records';
import { hostSources } from '#framework/core/hostSources';
import { randomInt } from '#framework/core/numbers';
import type { Id } from '#framework/requests/Commands';
import type { AttrValue } from '#model/attribute/AttrValue';
import { EquipmentModuleIdx as Idx } from '#net/protocol/EquipmentModuleIdx';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { EquipmentAttrDepotConfigLO } from '#tables/gear/EquipmentAttrDepotConfigLO';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { EquipmentLevelConfigLO } from '#tables/gear/EquipmentLevelConfigLO';
import { EquipmentQualityConfigLO } from '#tables/gear/EquipmentQualityConfigLO';
import { EquipmentRefineStageConfigLO } from '#tables/gear/EquipmentRefineStageConfigLO';
import { EquipmentSkillGroupConfigLO } from '#tables/gear/EquipmentSkillGroupConfigLO';
import { EquipmentSlotConfigLO } from '#tables/gear/EquipmentSlotConfigLO';
import { EquipmentSuitConfigLO } from '#tables/gear/EquipmentSuitConfigLO';
import { EquipmentTypeConfigLO } from '#tables/gear/EquipmentTypeConfigLO';
import { EquipmentValueConfigLO as Values } from '#tables/gear/EquipmentValueConfigLO';
import { EquipmentWashConfigLO } from '#tables/gear/EquipmentWashConfigLO';
import { anyOf } from '../game/anyOf';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, Refusal, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf, type CostItemResult, merged, type RewardResult } from '../game/records';
import { SOUL_DEW, SOUL_LEVEL, SOUL_SAND, SOUL_SLOTS, singleIdOf, suitPieceIdOf } from '../tables/gear/souls';
import mail, { sendMail } from './mail';
import playerFeature from './player';

interface Souls extends EquipmentInfo {
  historyEquipBaseIds: number[];
  activeEquip: number[];
  lastId: number;
  kills: number;
}

const KILLS_A_DROP = 40;
const BAG_FULL = '器魂仓库已满';

const equipment = feature<Souls, EquipmentCommands>({
  module: Idx.MODULE,
  state: () => ({
    slotInfos: Object.fromEntries(SOUL_SLOTS.map(({ type }) => [type, { type, refineLevel: 1 }])),
    curEquipInfos: [],
    historyEquipBaseIds: [],
    activeEquip: [],
    openSlotId: 0,
    lastId: 0,
    kills: 0,
  }),
  loginData: ({ lastId, kills, ...info }): EquipmentInfo => info,
  stages: {
    /** The first suit is one piece short, which lies in the bag; the last slot is empty. */
    veteran(state, player) {
      for (let slot = 0; slot < 11; slot++) {
        const { id } = make(state, slot < 5 ? suitPieceIdOf(0, slot) : singleIdOf(2 + (slot % 3), slot), 10);
        wear(state, id, player).refineLevel = 4 + (slot % 4);
      }
      for (let i = 0; i < 24; i++) make(state, singleIdOf(1 + (i % 5), (5 * i) % 12), 8 + (i % 5));
      state.activeEquip = state.historyEquipBaseIds.slice(0, -4);
      for (const id of [suitPieceIdOf(0, 5), suitPieceIdOf(1, 11), suitPieceIdOf(2, 0)]) make(state, id, 12);
      player.give(`2_${SOUL_SAND}_3000,2_${SOUL_DEW}_200`);
    },
    soulBagFull(state) {
      while (!isFull(state)) make(state, singleIdOf(1, state.lastId % 12), 1);
    },
    washWaiting(state) {
      wash(make(state, singleIdOf(5, 0), 12), [0]);
    },
  },
  holds: {
    EQUIPMENT: {
      isOneByOne: true,
      change: (state, code, amount, player) => (amount > 0 ? make(state, code, soulLevelOf(player)) : null),
      mails(state, code, player) {
        const rewards = { type: 'EQUIPMENT', code, amount: 1 };
        if (isFull(state))
          sendMail(player, { title: BAG_FULL, content: '此魂暂存驿站，腾出空位后再来领取。', rewards });
        return isFull(state);
      },
    },
  },
  attrSource: 'EQUIPMENT',
  attrs: attrsOf,
  answers: {
    [Idx.WEAR_EQUIP](state, { equipId }, player) {
      wear(state, equipId, player);
      return bare(0);
    },
    [Idx.LOCKED](state, { equipId, locked }) {
      find(all(state), equipId).locked = locked;
      return bare(0);
    },
    [Idx.DECOMPOSE_EQUIP](state, { equipIds }, player) {
      const souls = equipIds.map((id) => find(state.curEquipInfos, id));
      if (souls.some(({ locked }) => locked)) refuse('锁定的器魂不能分解');
      state.curEquipInfos = state.curEquipInfos.filter((soul) => !souls.includes(soul));
      const yields = souls.flatMap((soul) => amountsOf(qualityOf(soul)?.decomposeReward));
      return player.give(merged(yields));
    },
    [Idx.REFINE_LEVEL_ONE]: (state, { type }, player) => ({
      costs: refine(state.slotInfos[type] ?? refuse(ErrorCode.NOT_FOUND), player),
    }),
    /** Refines the lowest slot first, as long as a level can be paid. */
    [Idx.REFINE_LEVEL]({ slotInfos }, _args, player) {
      const rising = Object.values(slotInfos).filter(({ equipmentInfo }) => equipmentInfo);
      const costs: CostItemResult[] = [];
      for (let slot = lowest(rising); slot; slot = lowest(rising)) {
        try {
          costs.push(...refine(slot, player));
        } catch (error) {
          if (!(error instanceof Refusal)) throw error;
          rising.shift();
        }
      }
      return costs.length > 0 ? { costs, slotInfos } : refuse(ErrorCode.NOT_ENOUGH);
    },
    [Idx.WASH](state, { equipId, lockIds }, player) {
      const soul = find(all(state), equipId);
      if (lockIds.length >= (soul.randomAttrs?.length ?? 0)) refuse('已达到最大锁定数量');
      const price = EquipmentWashConfigLO.getMultiOne(['times'], [lockIds.length]) ?? EquipmentWashConfigLO.getLast();
      const costs = player.take(price?.costs);
      player.tell('SOUL_WASH');
      return { costs, equipmentInfo: wash(soul, lockIds) };
    },
    [Idx.SAVE_WASH](state, { equipId, save }) {
      const soul = find(all(state), equipId);
      if (!soul.washRandomAttrs) refuse('没有待保存的洗练结果');
      if (save) soul.randomAttrs = soul.washRandomAttrs;
      soul.washRandomAttrs = soul.lockIndexes = null;
      soul.washTimes++;
      return bare(0);
    },
    [Idx.ACTIVE]({ historyEquipBaseIds, activeEquip }, { equipBaseIds }, player) {
      if (equipBaseIds.some((id) => !historyEquipBaseIds.includes(id) || activeEquip.includes(id)))
        refuse(ErrorCode.FAILED);
      activeEquip.push(...equipBaseIds);
      return player.give(merged(equipBaseIds.flatMap((id) => amountsOf(EquipmentBaseConfigLO.get(id)?.rewards))));
    },
    [Idx.OPEN_SLOT](state, _args, player) {
      if (!EquipmentSlotConfigLO.get(state.openSlotId + 1)) refuse('器魂仓库已扩充至上限');
      const costs = player.take(EquipmentSlotConfigLO.get(state.openSlotId)?.costs);
      state.openSlotId++;
      return { costs };
    },
  },
});
export default equipment;

/** What a kill in the idle battle drops once the function is open: the first one a soul, then every fortieth. */
export function dropSoul(player: Player): RewardResult[] {
  const state = player.stateOf(equipment);
  const level = soulLevelOf(player);
  if (player.stateOf(playerFeature).playerVo.level < SOUL_LEVEL || isFull(state)) return [];
  if (++state.kills % KILLS_A_DROP !== 0 && state.lastId > 0) return [];
  const quality = 1 + Math.floor(hostSources.random() ** 2 * Math.min(6, 1 + level / 2));
  const { id } = anyOf(EquipmentBaseConfigLO.getMulti(['quality'], [quality]));
  const found = player.give({ type: 'EQUIPMENT', code: id, amount: 1 });
  // One such letter in the box is enough: after a decomposition the bag fills up within an hour or so.
  const isTold = player.stateOf(mail).receives.some(({ title }) => title === BAG_FULL);
  if (isFull(state) && !isTold) sendMail(player, { title: BAG_FULL, content: '腾出空位之前，击败敌人不再掉落器魂。' });
  return found;
}

function soulLevelOf(player: Player): number {
  return Math.ceil(player.stateOf(playerFeature).playerVo.level / 10);
}

function isFull({ curEquipInfos, openSlotId }: Souls): boolean {
  return curEquipInfos.length >= Values.EQUIP_BACKPACK_VOLUME + openSlotId * Values.EQUIP_BACKPACK_ADD_NUM;
}

function kindOf({ configId }: SoulRecord) {
  return EquipmentBaseConfigLO.get(configId) ?? refuse(ErrorCode.NOT_FOUND);
}

function qualityOf(soul: SoulRecord) {
  return EquipmentQualityConfigLO.get(kindOf(soul).quality);
}

function stageOf({ refineLevel }: SoulSlotInfo) {
  return EquipmentRefineStageConfigLO.getMultiOne(['level'], [refineLevel]);
}

function all({ slotInfos, curEquipInfos }: Souls): SoulRecord[] {
  return [...Object.values(slotInfos).flatMap(({ equipmentInfo }) => equipmentInfo ?? []), ...curEquipInfos];
}

function find(souls: readonly SoulRecord[], id: Id): SoulRecord {
  return souls.find((soul) => `${soul.id}` === `${id}`) ?? refuse(ErrorCode.NOT_FOUND);
}

/** The slot with the lowest refine level. It also moves to the front of the list. */
function lowest(slots: SoulSlotInfo[]): SoulSlotInfo | undefined {
  return slots.sort((a, b) => a.refineLevel - b.refineLevel)[0];
}

function make(state: Souls, configId: number, level: number): SoulRecord {
  const soul: SoulRecord = { id: ++state.lastId, configId, level, locked: false, washTimes: 0 };
  const skills = EquipmentSkillGroupConfigLO.getMulti(['group'], [kindOf(soul).skillGroupId]);
  if (skills.length > 0) soul.skillId = anyOf(skills).id;
  soul.randomAttrs = rolled(soul);
  state.curEquipInfos.push(soul);
  if (!state.historyEquipBaseIds.includes(configId)) state.historyEquipBaseIds.push(configId);
  return soul;
}

/** Both limits that the client shows are possible. */
function rolled(soul: SoulRecord): AttrValue[] {
  const [low = 1, high = 1] = qualityOf(soul)?.randomAttrRates ?? [];
  const ofLevel = EquipmentLevelConfigLO.get(soul.level)?.randomAttrRates ?? 1;
  return (kindOf(soul).randomAttrGroups ?? []).map((group) => {
    const { attrName, value } = anyOf(EquipmentAttrDepotConfigLO.getMulti(['group'], [group]));
    const [least, most] = [value * ofLevel * low, value * ofLevel * high];
    if (value >= 1) return { type: attrName, value: randomInt(Math.floor(least), Math.floor(most)) };
    return { type: attrName, value: Number((least + (most - least) * hostSources.random()).toFixed(4)) };
  });
}

function wash(soul: SoulRecord, locked: readonly number[]): SoulRecord {
  soul.lockIndexes = [...locked];
  soul.washRandomAttrs = rolled(soul).map(
    (attr, index) => (locked.includes(index) && soul.randomAttrs?.[index]) || attr,
  );
  return soul;
}

function wear(state: Souls, id: Id, player: Player): SoulSlotInfo {
  const soul = find(state.curEquipInfos, id);
  const slot = state.slotInfos[kindOf(soul).type] ?? refuse(ErrorCode.NOT_FOUND);
  state.curEquipInfos = state.curEquipInfos.flatMap((each) => (each === soul ? (slot.equipmentInfo ?? []) : each));
  slot.equipmentInfo = soul;
  player.tellReached('SOUL_WORN', all(state).length - state.curEquipInfos.length);
  return slot;
}

function refine(slot: SoulSlotInfo, player: Player): CostItemResult[] {
  if (slot.refineLevel >= (EquipmentRefineStageConfigLO.getLast()?.level ?? 0)) refuse('已强化至最高等级');
  const cost = amountsOf(stageOf(slot)?.costs)[0] ?? refuse(ErrorCode.NOT_FOUND);
  const rate = EquipmentTypeConfigLO.getMultiOne(['equipType'], [slot.type])?.refineCostRate ?? 1;
  const costs = player.take({ ...cost, amount: Math.ceil(cost.amount * rate) });
  slot.refineLevel++;
  player.tell('SOUL_REFINE');
  player.tellReached('SOUL_REFINE_LEVEL', slot.refineLevel);
  return costs;
}

function skillAttrs(skillTag2Lv: string | undefined): readonly AttrValue[] {
  const [tagAndLevel] = skillTag2Lv ? Object.entries<number>(JSON.parse(skillTag2Lv)) : [];
  return (tagAndLevel && moduleSkill(...tagAndLevel)?.fixedValues) ?? [];
}

function attrsOf({ slotInfos }: Souls): AttrValue[] {
  const suitTypes: string[] = [];
  const own = Object.values(slotInfos).flatMap((slot) => {
    const soul = slot.equipmentInfo;
    if (!soul) return [];
    const { fixedValues = [], suitType } = kindOf(soul);
    const added = (EquipmentLevelConfigLO.get(soul.level)?.baseAttrRate ?? 0) + (stageOf(slot)?.baseAttrRate ?? 0);
    const skill = skillAttrs(EquipmentSkillGroupConfigLO.get(soul.skillId ?? 0)?.skillTag2Lv);
    suitTypes.push(suitType);
    return [
      ...fixedValues.map(({ type, value }) => ({ type, value: value + added })),
      ...(soul.randomAttrs ?? []),
      ...skill,
    ];
  });
  const reached = EquipmentSuitConfigLO.getAll().filter(
    ({ type, amount }) => suitTypes.filter((each) => each === type).length >= amount,
  );
  return [...own, ...reached.flatMap(({ skillTag2Lv }) => skillAttrs(skillTag2Lv))];
}
