import type { DataFile } from '../content/dataFiles';
import { errorCodeFile } from '../game/errorCodes';

export default { extension: 'txt', content: errorCodeFile } satisfies DataFile;
