import type { DataFile } from '../content/dataFiles';

/** One word a line; a "*" in a word stands for any characters. */
const words = ['外挂', '代练', '私服', '加群*领', '管理员', 'GM'];

export default { extension: 'txt', content: () => words.join('\n') } satisfies DataFile;
