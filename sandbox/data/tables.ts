import type { DataFile } from '../content/dataFiles';
import { tableArchive } from '../tableArchive';

export default { extension: 'bin', content: tableArchive } satisfies DataFile;
