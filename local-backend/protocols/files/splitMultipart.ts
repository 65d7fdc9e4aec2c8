/*
 * Cuts a multipart body at its boundary by searching the bytes, so that the file is never turned
 * into text and stays a view of the body.
 */
import { parseJson } from '../http/Exchange';
import { RequestError } from '../../RequestError';

/** Takes apart the SDK's simple upload: a description in JSON, then the file itself. */
export function splitMultipart(body: Buffer, contentType: string): { json: unknown; file: Buffer } {
  const boundary = /boundary=([^;]+)/.exec(contentType)?.[1];
  if (!boundary) throw invalid('The content type names no boundary');
  const edge = `--${boundary}`;
  // The edge that opens the body has no line end before it, so the first match is the one between
  // the parts.
  const middle = body.indexOf(`\r\n${edge}\r\n`);
  const end = body.lastIndexOf(`\r\n${edge}--`);
  if (middle < 0 || end <= middle) throw invalid('Expected a description and a file');
  // The 4 are the two line ends around the edge: for the boundary `abc`, 5 + 4 = 9 bytes are
  // skipped.
  const file = contentOf(body.subarray(middle + edge.length + 4, end));
  return { json: parseJson(contentOf(body.subarray(0, middle)).toString()), file };
}

/** What follows the part's own headers. */
function contentOf(part: Buffer): Buffer {
  const headerEnd = part.indexOf('\r\n\r\n');
  if (headerEnd < 0) throw invalid('A part has no end of its headers');
  return part.subarray(headerEnd + 4);
}

function invalid(message: string): RequestError {
  return new RequestError('INVALID_ARGUMENT', `This is no upload: ${message}`);
}
