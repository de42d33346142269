/** Points of all kinds; it has no commands of its own. */
export const IntegralModuleIdx = {
  MODULE: 40,
} as const;
