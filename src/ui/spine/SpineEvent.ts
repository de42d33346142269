/** Events of skeletons. Data uses the names, too, so each value equals its name. */
export const SpineEvent = {
  /** An animation has ended. For a looping one, this comes at the end of every round. */
  COMPLETE: 'COMPLETE',
  /** Another animation has replaced this one. */
  STOP: 'STOP',
  /** New data is shown. One argument: the component. */
  LOADED: 'LOADED',
  /** The component has been initialised. */
  ONINITED: 'ONINITED',
} as const;

export type SpineEventType = keyof typeof SpineEvent;

export function isSpineEvent(type: string): type is SpineEventType {
  return Object.hasOwn(SpineEvent, type);
}
