import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { MartialArtsSelectMgr } from './MartialArtsSelectMgr';

/** Called whenever a card comes, goes, grows, is trained or is deployed: all plans made with the cards are void. */
export function resetUpStarPlans(): void {
  MartialArtsSelectMgr.ins.resetUpStarData();
  MartialArtsOneKeyMgr.ins.resetUpStarData();
}
