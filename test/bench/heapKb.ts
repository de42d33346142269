import { getHeapCodeStatistics } from 'node:v8';

/**
 * The memory that is in use when all garbage has been cleared away. What the engine has compiled is not the game's:
 * it goes on compiling for hours.
 */
export function heapKb(): number {
  gc?.();
  const { heapUsed, arrayBuffers } = process.memoryUsage();
  const { code_and_metadata_size, bytecode_and_metadata_size } = getHeapCodeStatistics();
  return (heapUsed + arrayBuffers - code_and_metadata_size - bytecode_and_metadata_size) / 1024;
}
