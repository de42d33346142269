import type { SlotCard } from '#features/martialArts/deploy/SlotLineup';
import { type ShownAttrs, shownAttrsOf } from '#features/martialArts/model/cardAttrs';
import { MartialArtsCard } from '#features/martialArts/model/MartialArtsCard';
import { isAssistType } from '#features/martialArts/model/MartialArtsType';
import { MartialArtsZhaoshiMgr } from '#features/martialArts/moves/MartialArtsZhaoshiMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { LentRecord } from '../records';

/** Which lent cards stand in slots. */
interface Deployed {
  readonly deployedCards: readonly DharmaMartialArtsVoData[];
}

/** A martial art that the trial lends: without equipment, gemstones, camp or skin, and never raised by the player. */
export class DharmaMartialArtsVoData extends MartialArtsCard implements SlotCard {
  constructor(
    private readonly record: LentRecord,
    private readonly lineup: Deployed,
  ) {
    super();
  }

  get onlyId(): number {
    return this.record.uuid;
  }

  get baseId(): number {
    return this.record.baseId;
  }

  get level(): number {
    return this.record.level;
  }

  get stage(): number {
    return this.record.stage;
  }

  get star(): number {
    return this.record.star;
  }

  get skill(): TableRow<typeof HSkillConfigLO> | undefined {
    return HSkillConfigLO.getMulti(['tag'], [`${this.baseId}`])[0];
  }

  /** How long its skill rests, and its cost. A cost below 1 is a share of all inner force: a free skill shows "0%". */
  get skillValues(): [name: string, text: string][] {
    const { skill } = this;
    if (!skill) return [];
    const { cd, costMp = 0 } = skill;
    const cost = costMp < 1 ? `${Number((costMp * 100).toPrecision(5))}%` : `${costMp}`;
    return [
      ['冷却', `${Math.floor(cd / 1000)}秒`],
      ['耗内', cost],
    ];
  }

  isAssist(): boolean {
    return isAssistType(this.battleType);
  }

  isWear(): boolean {
    return this.lineup.deployedCards.includes(this);
  }

  isWearSameBaseId(): boolean {
    return !this.isWear() && this.lineup.deployedCards.some(({ baseId }) => baseId === this.baseId);
  }

  squareKapaiIcon(): string {
    return this.baseLo.squareKapaiIcon();
  }

  /** With the attributes of all of the player's moves, once lent cards may wear them. */
  roleShowAttrs(): ShownAttrs {
    const hasMoves = ConditionMgr.checkCondition(DharmaValueConfigLO.ZHAOSHI_WEAR_CONDITIONID);
    return shownAttrsOf([...this.getPersonAttr(), ...(hasMoves ? MartialArtsZhaoshiMgr.ins.getAttr() : [])]);
  }
}
