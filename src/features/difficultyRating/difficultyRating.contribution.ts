import './DifficultyRatingModule';
import './DifficultyRatingNetCmd';
import './view/DifficultyRatingBtn';
import './view/DifficultyRatingTips';

/** Everything enters itself when it is imported. */
export function register(): void {}
