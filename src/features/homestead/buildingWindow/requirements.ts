import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import type { GainWayJumper } from '#model/gainWay/GainWayJumper';
import type { CostSO } from '#model/reward/CostSO';
import type { CostSOs } from '#model/reward/CostSOs';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationNetCmd } from '../buildings/InstallationNetCmd';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { FurnaceAlchemyScene } from '../furnace/view/FurnaceAlchemyScene';
import { InsBuildUpgradMainScene } from './view/InsBuildUpgradMainScene';

/** One thing that a building asks for before it is built or raised. */
export interface Requirement {
  icon: string;
  name: string;
  value: string;
  isMet: boolean;
  /** Shows the player how to come by it. */
  help?: (() => void) | undefined;
}

const ICON_SIZE = 42;

/** What the next step of a building asks for: its construction, or its next level. */
export function requirementsOf(slot: InstallationVoData): Requirement[] {
  const { baseLo, levelLo } = slot;
  if (!slot.isBuildComplete()) return [...conditions(baseLo.lockCondition), ...prices(baseLo.buyCosts)];
  const { levelCondition, upgradeBaseIds = [], upgradeLevels = [], levelUpCost } = levelLo;
  const houses = upgradeBaseIds.flatMap((baseId, at) => house(baseId, upgradeLevels[at] ?? 0));
  return [...conditions(levelCondition), ...houses, ...prices(levelUpCost)];
}

/** What the player is told of a condition. */
export const wordingOf = (id: string): string => ConditionSettingLO.get(id)?.desc || ConditionMgr.conditionDesc(id);

/** Orders the construction, or says what is missing. */
export function build(slot: InstallationVoData): boolean {
  const { baseLo, baseId, index } = slot;
  if (slot.isUnlock() || !slot.checkUnlockIsAchieve(true)) return false;
  if (baseLo.buyCosts && !baseLo.buyCosts.isEnough(true)) return false;
  return InstallationNetCmd.ins.buy(baseId, index);
}

/** A toast says what is missing, except for furniture, whose page says it. */
export function canRaise(slot: InstallationVoData): boolean {
  const isReady = slot.furnishing.checkSelfUpgradBaseIsAchieve() && slot.checkPreUpgradBaseIsAchieve(true);
  return isReady && (slot.levelLo.levelUpCost?.isEnough(true) ?? true);
}

const conditions = (id: string): Requirement[] =>
  id ? [{ icon: '', name: '解锁条件: ', value: wordingOf(id), isMet: ConditionMgr.checkCondition(id) }] : [];

const prices = (costs: CostSOs | undefined): Requirement[] => (costs?.list ?? []).map(price);

function price(cost: CostSO): Requirement {
  const { parser } = cost;
  return {
    icon: parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '',
    name: `${parser?.getName() ?? ''}: `,
    value: StringUtil.num2WanPair(parser?.getTotalNum() ?? 0, cost.amount).join('/'),
    isMet: cost.isEnough(),
    help: () => parser?.notEnoughHandler(),
  };
}

function house(baseId: number, wanted: number): Requirement[] {
  const kind = InstallationModule.ins.getBaseIdLoData(baseId);
  if (!kind) {
    App.log.warn(`em.....建筑系统前置条件id为${baseId}的未找到表vo`);
    return [];
  }
  const { minIcon, name, exeUnit } = kind.baseLo;
  const level = kind.maxLevelVo()?.level;
  return [
    {
      icon: minIcon,
      name: `${name}等级: `,
      value: `${level ?? 0}/${wanted}`,
      isMet: level !== undefined && level >= wanted,
      help: exeUnit && (() => leaveFor(exeUnit)),
    },
  ];
}

/** Closes what lies over the valley, and leads to the place. */
export function leaveFor(place: GainWayJumper): void {
  InsBuildUpgradMainScene.giveWay();
  FurnaceAlchemyScene.closeUI();
  place.run();
}
