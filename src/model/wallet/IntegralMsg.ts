export const IntegralMsg = { INTEGER_CHANGE: 'INTEGER_CHANGE' } as const;
