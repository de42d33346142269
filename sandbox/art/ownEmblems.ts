const emblem = (path: string) => ({ body: `<path fill="currentColor" fill-rule="evenodd" d="${path}"/>` });

/** What the icons have no picture of, on 512 × 512. Gaps from 12 on become lines of ink. */
export const OWN_EMBLEMS = {
  // The gateway of a temple or a school: three tiled roofs on four posts.
  'mountain-gate': emblem(
    'M172 16H340Q356 76 462 40Q448 112 376 120H136Q64 112 50 40Q156 76 172 16Z' +
      'M194 36V100H206V36ZM250 36V100H262V36ZM306 36V100H318V36Z' +
      'M154 134H192V496H154ZM320 134H358V496H320ZM206 134H306V188H206ZM206 202H306V238H206Z' +
      'M66 164H140V256H62Q8 248 0 180Q54 204 66 164ZM446 164H372V256H450Q504 248 512 180Q458 204 446 164Z' +
      'M84 184V236H96V184ZM416 184V236H428V184Z' +
      'M46 270H82V496H46ZM430 270H466V496H430ZM96 270H140V306H96ZM372 270H416V306H372Z',
  ),
} as const;
