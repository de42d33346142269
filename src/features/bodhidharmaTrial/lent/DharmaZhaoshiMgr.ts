import { MartialArtsZhaoshiMgr } from '#features/martialArts/moves/MartialArtsZhaoshiMgr';
import type { MoveWearers } from '#features/martialArts/moves/MoveWearers';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DharmaValueConfigLO } from '#tables/bodhidharmaTrial/DharmaValueConfigLO';
import { MartialArtsZhaoShiSlotConfigLO } from '#tables/martialArts/MartialArtsZhaoShiSlotConfigLO';
import { DharmaMsg } from '../DharmaMsg';
import { DharmaNetCmd } from '../DharmaNetCmd';
import type { LentRecord } from '../records';
import type { DharmaDeployMgr } from './DharmaDeployMgr';
import type { DharmaMartialArtsVoData } from './DharmaMartialArtsVoData';

/** Which of the player's moves the lent cards wear. What the player's own cards wear has nothing to do with it. */
export class DharmaZhaoshiMgr extends Listener implements MoveWearers {
  /** By card, in the order of its slots. Kept over a reconnection, but not when the player enters the game anew. */
  private readonly worn = new Map<number, readonly number[]>();
  /** The move that is on its way to another card, or off. */
  private unanswered: number | null = null;

  constructor(private readonly lineup: DharmaDeployMgr) {
    super();
  }

  clear(): void {
    this.worn.clear();
    this.unanswered = null;
  }

  /** New login data say which card wears the move whose reply was lost with the line. */
  settle(records: readonly LentRecord[]): void {
    const { unanswered } = this;
    if (unanswered === null) return;
    const wearer = records.find(({ slot2ZhaoshiId = {} }) => Object.values(slot2ZhaoshiId).includes(unanswered));
    this.handOver(unanswered, wearer?.uuid);
  }

  get isOpenXinFa(): boolean {
    const { CONDITION_ID, ZHAOSHI_WEAR_CONDITIONID } = DharmaValueConfigLO;
    return ConditionMgr.checkCondition(CONDITION_ID) && ConditionMgr.checkCondition(ZHAOSHI_WEAR_CONDITIONID);
  }

  /** The moves that the card wears, without those that the player has lost meanwhile. */
  getZhaoShiIds({ onlyId }: DharmaMartialArtsVoData): readonly number[] {
    return (this.worn.get(onlyId) ?? []).filter((baseId) => MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId));
  }

  hasCard(cardId: number): boolean {
    return !!this.lineup.cardOf(cardId);
  }

  zhaoshiWearOrNoBaseIds(isWorn: boolean): number[] {
    return MartialArtsZhaoshiMgr.ins.zhaoshiBaseIds().filter((baseId) => !!this.wearerOf(baseId) === isWorn);
  }

  wearerOf(baseId: number): { id: number; name: string } | undefined {
    const card = this.lineup.getMartialArtsVos().find((each) => this.getZhaoShiIds(each).includes(baseId));
    return card && { id: card.onlyId, name: card.baseLo.name };
  }

  hasRoom(cardId: number): boolean {
    if (!this.isFull(cardId)) return true;
    App.tips.toast('该功法招式已经上满');
    return false;
  }

  /** The window stays open for the next slot, until all are filled. */
  use(baseId: number, cardId: number, onDone: () => void): void {
    this.change(baseId, cardId, () => this.isFull(cardId) && onDone());
  }

  takeOff(baseId: number): void {
    this.change(baseId, undefined);
  }

  private change(baseId: number, cardId: number | undefined, onDone?: () => void): void {
    const { ins } = DharmaNetCmd;
    const onRefused = () => {
      this.unanswered = null;
    };
    const onAccepted = () => {
      this.handOver(baseId, cardId);
      onDone?.();
    };
    const isSent =
      cardId === undefined
        ? ins.netZhaoShiTakeOff([baseId], onAccepted, onRefused)
        : ins.netZhaoShiUse({ [baseId]: cardId }, onAccepted, onRefused);
    if (isSent) this.unanswered = baseId;
  }

  private isFull(cardId: number): boolean {
    const card = this.lineup.cardOf(cardId);
    return !!card && this.getZhaoShiIds(card).length >= MartialArtsZhaoShiSlotConfigLO.getAll().length;
  }

  private handOver(baseId: number, cardId: number | undefined): void {
    this.unanswered = null;
    for (const [id, moves] of this.worn)
      this.worn.set(
        id,
        moves.filter((move) => move !== baseId),
      );
    if (cardId !== undefined) this.worn.set(cardId, [...(this.worn.get(cardId) ?? []), baseId]);
    this.updateModel(DharmaMsg.DHARMA_ZHAOSHI_WEAR_TAKEOFF);
  }
}
