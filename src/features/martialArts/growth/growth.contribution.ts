import './level/MartialArtsUpgradView';
import './level/MartialArtsUpStageSuccessWin';
import './star/MartialArtsStarView';
import './star/MartialArtsUpStarSuccessWin';
