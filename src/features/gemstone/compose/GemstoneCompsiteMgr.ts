import { SingletonM } from '#framework/decorators';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { RewardModel } from '#model/reward/RewardModel';
import { GemstoneConfigLO } from '#tables/gemstone/GemstoneConfigLO';
import { GemstoneTransformConfigLO } from '#tables/gemstone/GemstoneTransformConfigLO';
import { CommonMenuData } from '#ui/widgets/menu/CommonMenuData';
import { GemstoneModule } from '../model/GemstoneModule';
import type { GemstoneVoData } from '../model/GemstoneVoData';
import { type GemKind, type GemLevel, gemReward, levelBelow } from '../model/gemRows';
import { ANY, type TransformCandidate, transformCandidates } from '../transform/candidates';
import { GEMSTONE_OTHER_PRE_LEVEL_NUM } from './outcomes';

/** The gems chosen for one with two attributes: the `onlyId` of a stack for each of its types. */
export type GemPair = Map<string, string>;

/** What can be made of the player's gems, and what they can be changed into. The server decides what succeeds. */
@SingletonM
export class GemstoneCompsiteMgr {
  declare static readonly ins: GemstoneCompsiteMgr;

  private readonly parsers = new Map<number, BaseRewardParser | undefined>();
  private readonly candidates = new Map<string, TransformCandidate[]>();
  private candidatesRevision = -1;

  /** How many can be made now; −1 for a gem with two attributes, which is made one by one. */
  gemstoneCanUpMaxNum(target: GemLevel): number {
    const kind = GemstoneConfigLO.get(target.baseId);
    if (!kind) return 0;
    if (kind.isDoubleAttr) return -1;
    if (levelBelow(target))
      return Math.floor((this.lowerStack(target)?.residueCount ?? 0) / GEMSTONE_OTHER_PRE_LEVEL_NUM);
    const times = kind.costItems?.list.map(({ parser, amount }) => Math.floor((parser?.getTotalNum() ?? 0) / amount));
    return times?.length ? Math.min(...times) : -1;
  }

  /** The free gems from which this level is raised. */
  lowerStack({ baseId, level }: GemLevel): GemstoneVoData | undefined {
    return GemstoneModule.ins.stock.freeStack(GemstoneConfigLO.get(baseId)?.type ?? '', level - 1);
  }

  /** The free pair with the lowest gem of the first type. */
  getOneKeyCosts(target: GemLevel): GemPair | undefined {
    const [firstType, secondType] = typesOf(target);
    if (!firstType || !secondType) return undefined;
    for (const first of this.freeStacksBelow(firstType, target.level)) {
      const second = GemstoneModule.ins.stock.freeStack(secondType, target.level - first.level);
      if (second) return new Map([first, second].map((gem) => [gem.gemstoneType, gem.onlyId]));
    }
    return undefined;
  }

  /** What may be chosen for one type: any lower gem, or the one that completes what is chosen for the other. */
  doubleAttrGemstoneCosts(target: GemLevel, type: string, chosen: GemPair): GemstoneVoData[] {
    const model = GemstoneModule.ins;
    const otherType = typesOf(target).find((each) => each !== type);
    if (!otherType) return [];
    const partner = model.stock.gemstoneVoToOnlyId(chosen.get(otherType));
    const stacks = this.freeStacksBelow(type, target.level);
    return partner ? stacks.filter(({ level }) => level + partner.level === target.level) : stacks;
  }

  /**
   * The ids to send, in the order of the kind's types. The request names no level, so there are none unless both
   * gems are free and add up to the target.
   */
  pairIds(target: GemLevel, onlyIds: Iterable<string | undefined>): number[] | undefined {
    const chosen = [...onlyIds].flatMap((onlyId) => GemstoneModule.ins.stock.gemstoneVoToOnlyId(onlyId) ?? []);
    const pair = typesOf(target).flatMap(
      (type) => chosen.find((gem) => gem.gemstoneType === type && gem.residueCount > 0) ?? [],
    );
    const level = pair.reduce((sum, gem) => sum + gem.level, 0);
    return pair.length === 2 && level === target.level ? pair.map(({ id }) => id) : undefined;
  }

  /** The reward of one gem of this level, to be read only: the manager keeps it. */
  gemstoneParser(row: GemLevel | undefined): BaseRewardParser | undefined {
    if (row && !this.parsers.has(row.id)) this.parsers.set(row.id, RewardModel.ins.getClientParser(gemReward(row)));
    return row && this.parsers.get(row.id);
  }

  transformGemstoneTypeLos(): GemKind[] {
    return GemstoneConfigLO.getAll().filter(({ isDoubleAttr }) => !isDoubleAttr);
  }

  getTypeMenuInfo(): CommonMenuData[] {
    const kinds = this.transformGemstoneTypeLos().map(({ id, gemName }) => menuEntry(gemName, id));
    return [menuEntry('类型', ANY), ...kinds];
  }

  getLvMenuInfo(): CommonMenuData[] {
    return [menuEntry('等级', ANY), ...GemstoneTransformConfigLO.getAll().map(({ id }) => menuEntry(`${id}级`, id))];
  }

  /** One entry for every gem of this kind and level that can be changed. Kept until gems or slots change. */
  gemstoneTransform(kindId = ANY, level = ANY): readonly TransformCandidate[] {
    const { revision } = GemstoneModule.ins.stock;
    if (revision !== this.candidatesRevision) this.candidates.clear();
    this.candidatesRevision = revision;
    const key = `${kindId}|${level}`;
    const kinds = this.transformGemstoneTypeLos().filter(({ id }) => kindId === ANY || id === kindId);
    const found = this.candidates.get(key) ?? transformCandidates(kinds, level);
    this.candidates.set(key, found);
    return found;
  }

  /** The lowest first. */
  private freeStacksBelow(type: string, level: number): GemstoneVoData[] {
    return Array.from(
      { length: level - 1 },
      (_, index) => GemstoneModule.ins.stock.freeStack(type, index + 1) ?? [],
    ).flat();
  }
}

/** The two types of which it is made; none for a gem with one attribute. */
export function typesOf({ baseId }: GemLevel): readonly string[] {
  const kind = GemstoneConfigLO.get(baseId);
  return (kind?.isDoubleAttr && kind.attrBaseTypes) || [];
}

const menuEntry = (name: string, key: number) => new CommonMenuData(name, undefined, key);
