import { OperationError } from '../OperationError';

/** What crash reports and the console can show of whatever was thrown. */
export function toError(thrown: unknown): Error {
  if (thrown instanceof Error) return thrown;
  if (thrown instanceof OperationError) return new Error(thrown.message);
  return new Error(toText(thrown));
}

function toText(value: unknown): string {
  try {
    return JSON.stringify(value) ?? String(value);
  } catch {
    return String(value);
  }
}
