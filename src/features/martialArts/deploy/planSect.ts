import { MartialArtsModule } from '../model/MartialArtsModule';
import type { MartialArtsVoData } from '../model/MartialArtsVoData';
import type { SectRow, SlotRow } from '../model/rows/rowTypes';
import { MartialArtsZhaoshiMgr } from '../moves/MartialArtsZhaoshiMgr';
import type { DeployLineup } from '../records';
import { MartialArtsDeployMgr } from './MartialArtsDeployMgr';

/** A slot of a recommended lineup: the kind for it, and the moves for that. */
export interface SectSlot {
  readonly row: SlotRow;
  readonly baseId: number;
  readonly moveIds: readonly number[];
}

/** What it takes to follow a recommendation as far as the player can. */
export interface SectPlan {
  readonly lineup: DeployLineup;
  readonly takeOff: number[];
  /** The card for each move that is to be put on. */
  readonly wear: Record<number, number>;
  /** A slot gets another card. */
  changesSlots: boolean;
  /** Some card or move is not owned. */
  isMissing: boolean;
}

/** The slots of one group for which the recommendation names something. */
export function sectSlots(sect: SectRow, isAssist: boolean): SectSlot[] {
  const entries = isAssist ? [sect.qingGong, ...(sect.assist ?? [])] : (sect.main ?? []);
  return MartialArtsDeployMgr.ins.deployLos(isAssist).flatMap((row, index) => {
    const [baseId, ...moveIds] = entries[index] ?? [];
    return baseId ? { row, baseId, moveIds } : [];
  });
}

export function planSect(sect: SectRow): SectPlan {
  const deploy = MartialArtsDeployMgr.ins;
  const plan: SectPlan = {
    lineup: { mainSlot2Id: {}, assistSlot2Id: {} },
    takeOff: [],
    wear: {},
    changesSlots: false,
    isMissing: false,
  };
  for (const { row, baseId, moveIds } of [...sectSlots(sect, false), ...sectSlots(sect, true)]) {
    if (!deploy.isUnlock(row.id)) continue;
    const card = bestCardOf(baseId);
    if (!card) {
      plan.isMissing = true;
      continue;
    }
    plan.lineup[row.assistSlot ? 'assistSlot2Id' : 'mainSlot2Id'][row.slotId] = card.onlyId;
    if (card !== deploy.cardIn(row)) plan.changesSlots = true;
    planMoves(plan, card, moveIds);
  }
  return plan;
}

function bestCardOf(baseId: number): MartialArtsVoData | undefined {
  const model = MartialArtsModule.ins;
  const score = (card: MartialArtsVoData) => 100 * card.level + card.star;
  return model.cardsOf(model.martialArtsOnlyIdsToBaseId(baseId)).sort((a, b) => score(b) - score(a))[0];
}

function planMoves(plan: SectPlan, card: MartialArtsVoData, moveIds: readonly number[]): void {
  const moves = MartialArtsZhaoshiMgr.ins;
  const room = moves.martialArtsZhaoshiUnlockNum(card.onlyId);
  if (room === 0) return;
  const taken: number[] = [];
  for (const moveId of moveIds) {
    if (taken.length === room) break;
    if (moves.zhaoshiVo(moveId)) taken.push(moveId);
    else plan.isMissing = true;
  }
  const worn = card.wearZhaoshiId();
  for (const moveId of taken) if (!worn.includes(moveId)) plan.wear[moveId] = card.onlyId;
  plan.takeOff.push(...worn.filter((moveId) => !taken.includes(moveId)));
}
