/** What a skeleton tells. Data names them too, so a name and its value are the same. */
export const SpineEvent = {
  /** An animation has come to its end; a looping one at the end of every round. */
  COMPLETE: 'COMPLETE',
  /** Another animation took its place. */
  STOP: 'STOP',
  /** New data is in place. One argument: the component. */
  LOADED: 'LOADED',
  /** The component has loaded. */
  ONINITED: 'ONINITED',
} as const;

export type SpineEventType = keyof typeof SpineEvent;

export function isSpineEvent(type: string): type is SpineEventType {
  return Object.hasOwn(SpineEvent, type);
}
