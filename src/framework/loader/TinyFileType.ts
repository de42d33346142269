/** The kinds of small files that come merged in large ones. */
export type TinyFileType = 'JSON' | 'BIN' | 'ATLAS';
