import { spawn } from 'node:child_process';

export interface Outcome {
  succeeded: boolean;
  output: string;
}

/** Runs a program to its end and gives back what it printed. */
export function runCommand(
  program: string,
  options: string[],
  { environment = {}, folder }: { environment?: Record<string, string>; folder?: string } = {},
): Promise<Outcome> {
  return new Promise((resolve) => {
    const child = spawn(program, options, {
      cwd: folder,
      env: { ...process.env, ...environment },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    // It would go on by itself when this process gives up.
    const stop = () => child.kill();
    process.once('exit', stop);
    const parts: string[] = [];
    const collect = (part: Buffer) => parts.push(part.toString());
    child.stdout.on('data', collect);
    child.stderr.on('data', collect);
    child.on('error', (error) => resolve({ succeeded: false, output: error.message }));
    child.on('close', (code) => {
      process.off('exit', stop);
      resolve({ succeeded: code === 0, output: parts.join('') });
    });
  });
}
