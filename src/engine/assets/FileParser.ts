import type { Done, DownloadOptions } from './Downloader';

export type Parse = (file: unknown, options: DownloadOptions, done: Done) => void;

/** Parses downloaded files. A file without a parser is used as it is. */
export class FileParser {
  /** Parsers by file extension with its dot. They are plain members, so that one can be replaced. */
  readonly parsers: Record<string, Parse> = {
    '.bin': (file, _options, done) => done(null, file),
  };

  parse(file: unknown, extension: string, options: DownloadOptions, done: Done): void {
    const parse = this.parsers[extension];
    if (parse) parse(file, options, done);
    else done(null, file);
  }
}
