/** What the updater tells on its way. */
export type UpdateCode =
  | 'no-local-manifest'
  | 'manifest-download-failed'
  | 'manifest-parse-failed'
  | 'new-version'
  | 'up-to-date'
  | 'progress'
  | 'asset-updated'
  | 'file-failed'
  | 'finished'
  | 'failed'
  | 'decompress-failed';

export interface UpdateEvent {
  code: UpdateCode;
  message: string;
  /** 0 to 1 */
  getPercent(): number;
  getDownloadedBytes(): number;
  getTotalBytes(): number;
}

/** A file as the published manifest describes it. */
export interface PublishedFile {
  size?: number;
  /** Lower-case hex. */
  md5?: string;
}

/** Compares the files of the native app with the published ones and fetches what is newer. */
export interface AppUpdater {
  /** Where the app's own files lie, the newest first. */
  readonly localSearchPaths: readonly string[];
  /** Known once a published manifest was accepted. */
  readonly state: 'need-update' | 'up-to-date' | 'unknown';
  /** Asked for every fetched file; a refused one counts as failed. */
  verify: (path: string, file: PublishedFile) => boolean;
  onEvent: ((event: UpdateEvent) => void) | null;
  /** False when the text is no manifest. */
  acceptManifest(text: string): boolean;
  update(): void;
}

/** The native app's files. Every other host has none. */
export interface AppFiles {
  /** Ends with a separator. */
  readonly writablePath: string;
  searchPaths: readonly string[];
  read(path: string): Uint8Array | null;
  /** `compare` gives less than 0 when the local version is older. */
  createUpdater(
    localManifest: string,
    folder: string,
    compare: (local: string, published: string) => number,
  ): AppUpdater;
}
