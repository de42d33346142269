import type { Done, DownloadOptions } from './Downloader';

export type Parse = (file: unknown, options: DownloadOptions, done: Done) => void;

/** Makes content out of a downloaded file. What has no parser of its own is content already. */
export class FileParser {
  /** By extension with its dot; plain members, so that another parser can take a place. */
  readonly parsers: Record<string, Parse> = {
    '.bin': (file, _options, done) => done(null, file),
  };

  parse(file: unknown, extension: string, options: DownloadOptions, done: Done): void {
    const parse = this.parsers[extension];
    if (parse) parse(file, options, done);
    else done(null, file);
  }
}
