import './SystemModule';

/** The model and its push handlers enter themselves when they are imported. */
export function register(): void {}
