import { type ConditionParsers, present, told } from '#model/condition/ConditionParser';
import { MonthlyCardModule } from './MonthlyCardModule';

const cards = () => MonthlyCardModule.ins;

export const cardConditions: ConditionParsers = {
  MONTH_CARD: present(
    (content) => cards().isActive(content),
    '激活月卡后开放',
    told(cards, MonthlyCardModule.UPDATE_VIEW),
  ),
};
