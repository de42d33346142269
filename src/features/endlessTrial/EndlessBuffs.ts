import type { TableRow } from '#tables/core/TableRow';
import { EndlessBuffLevelConfigLO } from '#tables/endlessTrial/EndlessBuffLevelConfigLO';
import { EndlessCellConfigLO } from '#tables/endlessTrial/EndlessCellConfigLO';
import type { EndlessModule } from './EndlessModule';
import { EndlessMsg } from './EndlessMsg';
import type { EndlessBuffLvVo, EndlessCells } from './records';

export type BuffCell = TableRow<typeof EndlessCellConfigLO>;

const isTwin = (buff: EndlessBuffLvVo, other: EndlessBuffLvVo) =>
  buff.buffId === other.buffId && buff.quality === other.quality;

/** Whether a buff of this kind has a level above this one. */
const canGrow = ({ buffId, buffLv, quality }: EndlessBuffLvVo) =>
  !!EndlessBuffLevelConfigLO.getMultiOne(['buffId', 'level', 'quality'], [buffId, buffLv + 1, quality]);

/** The buffs of today's climb: what the cells hold, and what is on offer. */
export class EndlessBuffs {
  constructor(private readonly model: EndlessModule) {}

  get buffPoolList(): readonly EndlessBuffLvVo[] {
    return this.model.info.buffPoolList ?? [];
  }

  /** False: the last victory was judged late, and the server has still to tell whether it has brought an offer. */
  get isOfferKnown(): boolean {
    return this.model.info.buffPoolList !== undefined;
  }

  /**
   * How many buffs the player may still take. An offer that came with a victory is one by itself, also while it is only
   * possible: the next victory would take it back.
   */
  get choicesLeft(): number {
    return Math.max(this.model.info.selectTimes, this.buffPoolList.length > 0 || !this.isOfferKnown ? 1 : 0);
  }

  get isPending(): boolean {
    return this.choicesLeft > 0;
  }

  isUnlocked({ unLockLevel }: BuffCell): boolean {
    return this.model.checkCurIsWin(unLockLevel);
  }

  cellBuffLvVo(cellId: number): EndlessBuffLvVo | undefined {
    return this.model.info.cellMap[cellId];
  }

  /** Where an offered buff goes by itself: onto its twin, else into the first free cell. */
  cellFor(offered: EndlessBuffLvVo): number | undefined {
    return this.twinCell(offered) ?? this.freeCell;
  }

  /** Whether a held buff would grow by this one. */
  checkIsHaveSameBuff(offered: EndlessBuffLvVo): boolean {
    return Object.values(this.model.info.cellMap).some((held) => isTwin(held, offered) && canGrow(held));
  }

  updateObtainBuffList(offer: readonly EndlessBuffLvVo[] | null): void {
    this.model.info.buffPoolList = offer ?? [];
    this.model.updateModel(EndlessMsg.ENDLESS_OBTAIN_BUFF);
  }

  updateSelectBuff(cellId: number, buff: EndlessBuffLvVo): void {
    const { info } = this.model;
    this.endChoice();
    info.cellMap = { ...info.cellMap, [cellId]: buff };
    this.model.updateModel(EndlessMsg.ENDLESS_SELECT_BUFF);
  }

  updateGiveupBuff(): void {
    this.endChoice();
    this.model.updateModel(EndlessMsg.ENDLESS_GIVEUP_BUFF);
  }

  updateOneKeySelect(cellMap: EndlessCells): void {
    Object.assign(this.model.info, { cellMap, selectTimes: 0, buffPoolList: null });
    this.model.updateModel(EndlessMsg.ENDLESS_SELECT_BUFF);
  }

  private endChoice(): void {
    const { info } = this.model;
    info.selectTimes = Math.max(0, info.selectTimes - 1);
    info.buffPoolList = null;
  }

  private twinCell(offered: EndlessBuffLvVo): number | undefined {
    if (!canGrow(offered)) return undefined;
    const twin = Object.entries(this.model.info.cellMap).find(([, held]) => isTwin(held, offered));
    return twin && Number(twin[0]);
  }

  /** The cells unlock in their order: behind a locked one none is free. */
  private get freeCell(): number | undefined {
    const next = EndlessCellConfigLO.getAll().find((cell) => !this.isUnlocked(cell) || !this.cellBuffLvVo(cell.id));
    return next && this.isUnlocked(next) ? next.id : undefined;
  }
}
