import './DifficultyRatingModule';
import './DifficultyRatingNetCmd';
import './view/DifficultyRatingBtn';

/** Everything enters itself when it is imported. */
export function register(): void {}
