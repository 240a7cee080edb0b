/** Returns a shallow copy in which a value has moved to another key. */
export function renameKey<Source extends object, Key extends keyof Source, NewKey extends string>(
  record: Source,
  key: Key,
  newKey: NewKey,
) {
  const {[key]: value, ...rest} = record;
  return {...rest, [newKey]: value} as Omit<Source, Key> & Record<NewKey, Source[Key]>;
}
