import { MartialArtsHandBookMgr } from '#features/martialArts/handbook/MartialArtsHandBookMgr';
import { MartialArtsConfig } from '#features/martialArts/model/rows/MartialArtsConfig';
import { MartialArtsDetailWin } from '#features/martialArts/view/MartialArtsDetailWin';
import { starQualityOf } from '#model/quality/starQualityOf';

/** A kind of martial art at the highest star that the player has ever had of it, or as it is first won. */
export function bestOwned(baseId: number) {
  const kind = MartialArtsConfig.get(baseId);
  const star = MartialArtsHandBookMgr.ins.historyStar(baseId);
  const quality = (star > 0 && starQualityOf(baseId, star)) || kind?.defaultQualityLo;
  return { kind, quality, showDetails: () => MartialArtsDetailWin.openUI2(kind, quality?.id) };
}
