import './view/CutAKnifeSendTips';

/** The views enter themselves when they are imported. */
export function register(): void {}
