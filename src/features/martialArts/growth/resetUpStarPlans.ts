import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { MartialArtsSelectMgr } from './MartialArtsSelectMgr';

/** Whenever a card comes, goes, grows, is trained or is deployed: whatever was planned with the cards is void. */
export function resetUpStarPlans(): void {
  MartialArtsSelectMgr.ins.resetUpStarData();
  MartialArtsOneKeyMgr.ins.resetUpStarData();
}
