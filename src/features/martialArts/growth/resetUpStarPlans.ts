import { MartialArtsOneKeyMgr } from './MartialArtsOneKeyMgr';
import { MartialArtsSelectMgr } from './MartialArtsSelectMgr';

/** Called whenever a card comes, goes, grows, is trained, is deployed or joins a saved lineup: all plans are void. */
export function resetUpStarPlans(): void {
  MartialArtsSelectMgr.ins.resetUpStarData();
  MartialArtsOneKeyMgr.ins.resetUpStarData();
}
