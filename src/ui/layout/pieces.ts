/** Everything that a view's layout is made of. */
export { age } from './pieces/age';
export { animated } from './pieces/animated';
export { anywhere } from './pieces/anywhere';
export { backed } from './pieces/backed';
export { box, column, grid, row, stack } from './pieces/boxes';
export { button, closeButton, editBox, medalButton, progress, slider } from './pieces/controls';
export { countdown } from './pieces/countdown';
export { image, redDot } from './pieces/image';
export { emptyState, list } from './pieces/list';
export { repeat } from './pieces/repeat';
export { scroll } from './pieces/scroll';
export { spine } from './pieces/spine';
export { tabs } from './pieces/tabs';
export { label, richText, title } from './pieces/texts';
export { template, view } from './pieces/views';
