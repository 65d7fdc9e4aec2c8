import { cloudProject } from './cloudProject';

const DATABASE = 'https://firestore.googleapis.com';

/** What takes longer may hang on a lost connection. The next question takes another one. */
const PATIENCE = 4_000;

/** How long any answer took, or null without one. It costs nothing, as no document is read. */
export async function askCloud(): Promise<number | null> {
  const project = cloudProject();
  const address = project.kind === 'local' ? project.address : DATABASE;
  const start = Date.now();
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), PATIENCE);
  try {
    await fetch(address, { method: 'HEAD', mode: 'no-cors', signal: controller.signal });
    return Date.now() - start;
  } catch {
    return null;
  } finally {
    clearTimeout(timer);
  }
}
