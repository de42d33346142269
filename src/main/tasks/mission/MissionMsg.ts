/** Events of `MissionModule`. */
export const MissionMsg = { GET_INFO: 'GET_INFO' } as const;
