import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { MartialArtsFeatureWin } from '../../view/MartialArtsFeatureWin';

export function openFeatures(card: MartialArtsVoData | undefined): void {
  if (card?.isHaveFeature()) MartialArtsFeatureWin.openUI(card);
}
