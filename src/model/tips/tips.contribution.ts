import '../attribute/view/AccAttrBonusWin';
import '../player/view/PlayerHead';
import './RewardView';

/** The tips enter themselves when they are imported. */
export function register(): void {}
