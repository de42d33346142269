import './GmNetCmd';

/** The commands enter themselves when their class is loaded. */
export function register(): void {}
