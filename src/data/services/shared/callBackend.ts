import { Configuration } from '@/core/Configuration';
import { callFunction } from '@/platform/cloud/callables';
import { Timestamp } from '@/platform/cloud/documents';
import type { DocumentFields, DocumentValue } from '@/platform/cloud/documents.types';

type BackendFunction =
  'callableCreateUser' | 'callableDeleteUser' | 'callableCreateLike' | 'callableDeleteLike';

/** Asks a function of the backend; times travel as plain maps of their parts. */
export function callBackend(name: BackendFunction, payload: DocumentFields): Promise<unknown> {
  const { firebaseFunctionsRegion } = Configuration.instance;
  return callFunction(firebaseFunctionsRegion, name, withPlainTimes(payload));
}

function withPlainTimes(value: DocumentValue): unknown {
  if (value instanceof Timestamp) {
    return { seconds: value.seconds, nanoseconds: value.nanoseconds };
  }
  if (Array.isArray(value)) return value.map(withPlainTimes);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([field, part]) => [field, withPlainTimes(part)]),
  );
}
