import { Text, table } from '../core/table';

/** Constants of the loop sign-in. They come as rows, each with a name and its value. */
export const LoopSignValueConfigLO = table('LoopSignValueConfigLO', { id: Text, content: Text });
