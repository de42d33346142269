import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MonthlyCardConfigLO } from '#tables/shop/MonthlyCardConfigLO';
import { MonthlyCardModule } from './MonthlyCardModule';
import './MonthlyCardNetCmd';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { cardConditions } from './conditions';
import { MonthCardWin } from './view/MonthCardWin';
import { SuperCardView } from './view/SuperCardView';

export function register(): void {
  ConditionMgr.register(cardConditions);
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.CHARGE_CARD, MonthCardWin);
  },
  loops: [
    {
      order: 3,
      run(registry) {
        for (const card of MonthlyCardConfigLO.getAll()) {
          registry.regOpenView(card.id, SuperCardView, () => MonthlyCardModule.ins.isOpen(), card);
        }
      },
    },
  ],
};
