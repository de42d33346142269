import type { Contributions } from './contributions';

/** Most of the client's code hangs on these, and none of it is needed before a server has been chosen. */
export const gameFiles: Contributions = import.meta.glob('./{battle,main,features}/**/*.contribution.ts', {
  eager: true,
});
