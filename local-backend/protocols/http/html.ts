/**
 * Builds plain HTML pages. `page` escapes the title itself but puts the body in as it is, so a
 * caller must pass foreign texts through `escapeHtml` first.
 */
const ENTITIES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export function escapeHtml(text: string): string {
  // One pass, so the `&` of a new entity is not escaped again.
  return text.replace(/[&<>"']/g, (character) => ENTITIES[character] ?? '');
}

/** A plain page for the developer. The body is HTML. */
export function page(title: string, body: string): string {
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; max-width: 40rem; margin: 2rem auto; padding: 0 1rem }
  input, button { font: inherit; padding: .4rem .8rem }
</style>
<h1>${escapeHtml(title)}</h1>
${body}
`;
}
