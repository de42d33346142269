import { ErrorHook } from '#framework/core/ErrorHook';

import { FeatureEntries } from '#main/FeatureEntries';
import type { FeatureEntry } from '#main/FeatureEntry';

const files = import.meta.glob<{ register?(): void; entry?: FeatureEntry }>('./**/*.contribution.ts', { eager: true });

/**
 * Enters everything that the folders and features offer. Files are found by their name, in the order of
 * their paths; when one fails the others still start.
 */
export function registerContributions(): void {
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
