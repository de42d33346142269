import type { DataFile } from '../content/dataFiles';

/** The spellings are the client's. */
const ROWS = [
  { id: 1, viewDiIcon: 'img_dl_fwq', listDiIcon: 'img_dl_xflb', serverColor: '#b23a2e', naemColor: '#6d6257' },
];

export default { extension: 'json', content: () => JSON.stringify(ROWS) } satisfies DataFile;
