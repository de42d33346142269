/** Events of the updater. */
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

/** Compares the native app's files with the published ones, and downloads those that are newer. */
export interface AppUpdater {
  /** The folders of the app's files, the newest first. */
  readonly localSearchPaths: readonly string[];
  /** Known when a published manifest was accepted. */
  readonly state: 'need-update' | 'up-to-date' | 'unknown';
  /** Called for every downloaded file. If it returns false, the file has failed. */
  verify: (path: string, file: PublishedFile) => boolean;
  onEvent: ((event: UpdateEvent) => void) | null;
  /** False when the text is no manifest. */
  acceptManifest(text: string): boolean;
  update(): void;
}

/** Access to the native app's files. Other hosts have none. */
export interface AppFiles {
  /** Ends with a separator. */
  readonly writablePath: string;
  searchPaths: readonly string[];
  read(path: string): Uint8Array | null;
  /** `compare` returns a number below 0 when the local version is older. */
  createUpdater(
    localManifest: string,
    folder: string,
    compare: (local: string, published: string) => number,
  ): AppUpdater;
}
