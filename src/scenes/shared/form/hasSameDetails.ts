import { Location } from '@/data/models/Location';

/** Whether two forms hold the same. An absent text and an emptied one differ. */
export function hasSameDetails<Details extends object>(one: Details, other: Details): boolean {
  const others = new Map(Object.entries(other));
  const names = new Set([...Object.keys(one), ...others.keys()]);
  const values = new Map(Object.entries(one));
  return [...names].every((name) => isSame(values.get(name), others.get(name)));
}

export function isSame(one: unknown, other: unknown): boolean {
  if (Array.isArray(one) && Array.isArray(other)) {
    return one.length === other.length && one.every((item, index) => isSame(item, other[index]));
  }
  return Object.is(identityOf(one), identityOf(other));
}

/** Photos, species and the like are the same when their ids are. */
function identityOf(value: unknown): unknown {
  if (value instanceof Date) return value.getTime();
  if (value instanceof Location) return `${value.latitude} ${value.longitude}`;
  if (typeof value === 'object' && value !== null && 'uuid' in value) return value.uuid;
  return value;
}
