import type { z } from 'zod';
import { RequestError } from '../../RequestError';

/** What came from outside in the form that the schema asks for; else an error that says where. */
export function parse<Schema extends z.ZodType>(schema: Schema, input: unknown): z.output<Schema> {
  const result = schema.safeParse(input);
  if (result.success) return result.data;
  const problems = result.error.issues.map(explain);
  throw new RequestError('INVALID_ARGUMENT', problems.map(({ text }) => text).join('; '));
}

interface Problem {
  text: string;
  /** How far the input was understood. */
  depth: number;
}

/** Of several forms that would do, the one that fits best says what is wrong. */
function explain(issue: z.core.$ZodIssue): Problem {
  const place = issue.path.length > 0 ? `${issue.path.join('.')}: ` : '';
  if (issue.code !== 'invalid_union' || issue.errors.length === 0) {
    return { text: place + issue.message, depth: issue.path.length };
  }
  const problems = issue.errors.flatMap((issues) => issues.slice(0, 1).map(explain));
  const best = problems.reduce((a, b) => (b.depth > a.depth ? b : a));
  return { text: place + best.text, depth: issue.path.length + best.depth };
}
