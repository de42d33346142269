import { MartialArtsNetCmd } from '../MartialArtsNetCmd';
import { MartialArtsModule } from '../model/MartialArtsModule';
import { MartialArtsZhaoshiMgr } from './MartialArtsZhaoshiMgr';

/** The cards that can wear the player's moves: those that the player owns, or those that a mode lends. */
export interface MoveWearers {
  hasCard(cardId: number): boolean;
  /** The moves that some card wears, or those that none does. */
  zhaoshiWearOrNoBaseIds(isWorn: boolean): readonly number[];
  wearerOf(baseId: number): { id: number; name: string } | undefined;
  /** False, with a toast, when all of its slots are filled. */
  hasRoom(cardId: number): boolean;
  /** `onDone` is called if the window of the choice has to close. */
  use(baseId: number, cardId: number, onDone: () => void): void;
  takeOff(baseId: number): void;
}

export const ownWearers: MoveWearers = {
  hasCard: (cardId) => !!MartialArtsModule.ins.martialArtsVoToOnlyId(cardId),
  zhaoshiWearOrNoBaseIds: (isWorn) => MartialArtsZhaoshiMgr.ins.zhaoshiWearOrNoBaseIds(isWorn),
  wearerOf(baseId) {
    const card = MartialArtsZhaoshiMgr.ins.zhaoshiVo(baseId)?.martialArtsVo();
    return card && { id: card.onlyId, name: card.baseLo.name };
  },
  hasRoom: () => true,
  use: (baseId, cardId, onDone) => MartialArtsNetCmd.ins.zhaoShiUse({ [baseId]: cardId }, onDone),
  takeOff: (baseId) => MartialArtsNetCmd.ins.zhaoShiTakeOff([baseId]),
};
