/** A record's fields are written like this; the keys of a map are ids, or names in capitals. */
const FIELD = /^[a-z]/;

/**
 * A server may leave out the fields of a record that are 0, false or empty. The local world always does: a default that
 * the client lacks is then missed at the first play. What means something by being there stays: a whole answer, an
 * item of a list, an entry of a map.
 */
export function withoutEmpties(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutEmpties);
  if (!isPlain(value)) return value;
  const isAnswer = '_cls_' in value && value._cls_ === 'model.Result';
  const kept = Object.entries(value).filter(([key, each]) => isAnswer || !FIELD.test(key) || !isEmpty(each));
  return Object.fromEntries(kept.map(([key, each]) => [key, withoutEmpties(each)]));
}

const isEmpty = (value: unknown) =>
  !value || ((Array.isArray(value) || isPlain(value)) && Object.keys(value).length === 0);

/** Bytes, dates and members of an enum travel as they are. */
function isPlain(value: unknown): value is object {
  return (
    typeof value === 'object' &&
    value !== null &&
    Object.getPrototypeOf(value) === Object.prototype &&
    !('ordinal' in value)
  );
}
