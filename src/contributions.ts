import { HostPage } from '#engine/host/HostPage';
import { App } from '#framework/App';
import { ErrorHook } from '#framework/core/ErrorHook';
import { LoginHooks } from '#login/LoginHooks';
import { FeatureEntries } from '#main/FeatureEntries';
import type { FeatureEntry } from '#main/FeatureEntry';

/** A second without a line shall cost the player nothing. */
const TRIES = 3;
const PAUSE_MS = 1500;

/** The `*.contribution.ts` files by their paths. */
export type Contributions = Record<string, { register?(): void; entry?: FeatureEntry }>;

const loginFiles: Contributions = import.meta.glob(['./**/*.contribution.ts', '!./{battle,main,features}/**'], {
  eager: true,
});

/**
 * Enters what the way to the server choice needs. The battle, the main scene and the features are a file of their
 * own, which the login asks for through `LoginHooks.loadGame`.
 */
export function registerContributions(): void {
  enter(loginFiles);
  let loading: Promise<boolean> | undefined;
  LoginHooks.loadGame = () => {
    loading ??= loadGame().then((isThere) => {
      // Behind the server choice there is time: it is asked for again when the player presses.
      if (!isThere) loading = undefined;
      return isThere;
    });
    return loading;
  };
}

/** Firefox keeps the first failure, whatever becomes of the line: there the player has to load the page anew. */
async function loadGame(): Promise<boolean> {
  for (let triesLeft = TRIES; ; triesLeft--) {
    try {
      enter((await import('./gameContributions')).gameFiles);
      return true;
    } catch (error) {
      if (triesLeft === 1) {
        App.log.error('游戏内容加载失败', error);
        return false;
      }
    }
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    await HostPage.online();
  }
}

/** In the order of their paths; when one fails the others still start. */
function enter(files: Contributions): void {
  for (const [file, { register, entry }] of Object.entries(files)) {
    if (entry) FeatureEntries.add(file, entry);
    try {
      register?.();
    } catch (error) {
      const reason = error instanceof Error ? error.message : error;
      ErrorHook.report(new Error(`${file} could not register: ${reason}`, { cause: error }), file);
    }
  }
}
