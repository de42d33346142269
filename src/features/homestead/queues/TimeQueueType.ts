/** What the queues work at, as tables and records name it. */
export const TimeQueueType = { INSTALLATION: 'INSTALLATION', PLANT: 'PLANT' } as const;
