import './reward/parsers';
import './bag/BagModule';
import './cell/CostItemComp';
import './cell/RewardBoxCell';
import './cell/RewardBoxMartialArtsEquipTagItem';
import './cell/RewardBoxMartialArtsTagItem';
import './cell/ShowCost';
import './clientData/ClientDataModule';
import './player/PlayerModule';
import './vitality/VitalityModule';
import './wallet/CurrencyBox';
import './wallet/IntegralModule';

/** The models and reward types enter themselves when they are imported. */
export function register(): void {}
