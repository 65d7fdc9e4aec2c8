import { z } from 'zod';
import { RequestError } from '../../RequestError';

/** What came from outside in the form that the schema asks for; else an error that says where. */
export function parse<Schema extends z.ZodType>(schema: Schema, input: unknown): z.output<Schema> {
  const result = schema.safeParse(input);
  if (result.success) return result.data;
  throw new RequestError('INVALID_ARGUMENT', z.prettifyError(result.error));
}
