import { DebugFloatBtn } from '#features/debug/DebugFloatBtn';
import { createView } from '#ui/layout/bind';
import type { Sample } from '../Sample';

/** The button that leads to the developer tools. It belongs above everything; here it goes with the picture. */
export const sample: Sample = ({ root }) => {
  root.addChildLast(createView(DebugFloatBtn));
};
