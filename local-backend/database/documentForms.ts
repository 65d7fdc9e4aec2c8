import { plainFields, wireFields } from './plainValues';
import type { Fields } from './records';
import type { WireFields } from './wireValues';

/**
 * Neither form of a document's fields is ever changed in place, so each is made from the other once.
 * Copies of a document then share its fields, down to the last digit of their times.
 */
const plainForms = new WeakMap<WireFields, Fields>();
const wireForms = new WeakMap<Fields, WireFields>();

export function plainForm(wire: WireFields): Fields {
  const plain = plainForms.get(wire) ?? plainFields(wire);
  plainForms.set(wire, plain);
  wireForms.set(plain, wire);
  return plain;
}

export function wireForm(plain: Fields): WireFields {
  const wire = wireForms.get(plain) ?? wireFields(plain);
  wireForms.set(plain, wire);
  return wire;
}
