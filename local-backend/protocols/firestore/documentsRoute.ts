/*
 * Answers the two calls that the SDK's transactions make over plain HTTP: batchGet reads documents
 * and commit writes them. Both learn the caller from the authorization header and go through the
 * guarded documents, which are told who asks. Full document names become checked paths on the way
 * in, and turn back into names in the answers.
 */
import { z } from 'zod';
import { checkDocumentPath } from '../../database/documentPaths';
import type { Documents } from '../../database/Documents';
import type { Sessions } from '../accounts/Sessions';
import { parse } from '../http/parse';
import type { Route } from '../http/Route';
import { commitAnswer } from './commitAnswer';
import type { GuardedDocuments } from './GuardedDocuments';
import { nameOf, pathOf } from './names';
import { wireDocument } from './wireDocument';
import { writeSchema } from './writes';

const readSchema = z.object({ documents: z.array(z.string()) });
const commitSchema = z.object({ writes: z.array(writeSchema).default([]) });

/** Reads and commits of the SDK's transactions. */
export function documentsRoute(
  documents: Documents,
  guarded: GuardedDocuments,
  sessions: Sessions,
): Route {
  return {
    methods: ['POST'],
    path: /^\/v1\/projects\/[^/]+\/databases\/[^/]+\/documents:(batchGet|commit)$/,
    async answer(exchange, operation) {
      const caller = sessions.callerOf(exchange.header('authorization'));
      const body = await exchange.json();
      if (operation === 'commit') {
        const { writes } = parse(commitSchema, body);
        exchange.sendJson(200, commitAnswer(writes, guarded.commit(writes, caller)));
        return;
      }
      // The whole list is checked before the first read, so one bad name fails the request without
      // a partial answer.
      const paths = parse(readSchema, body).documents.map((name) =>
        checkDocumentPath(pathOf(name)),
      );
      // Taken once before the reads, so that found and missing documents of one batch carry the
      // same time.
      const readTime = documents.nextVersion();
      const answers = paths.map((path) => {
        const document = guarded.get(path, caller);
        return document
          ? { found: wireDocument(document), readTime }
          : { missing: nameOf(path), readTime };
      });
      exchange.sendJson(200, answers);
    },
  };
}
