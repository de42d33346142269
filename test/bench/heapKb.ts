/** The memory that is in use when all garbage has been cleared away. */
export function heapKb(): number {
  gc?.();
  const { heapUsed, arrayBuffers } = process.memoryUsage();
  return (heapUsed + arrayBuffers) / 1024;
}
