import './RouletteModule';
import './view/NewServiceGiftPairView';

/** The model and the view enter themselves when they are imported. */
export function register(): void {}
