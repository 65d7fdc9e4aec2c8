import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { runCommand } from '../build/command';

export interface TestCount {
  passed: number;
  failed: number;
  output: string;
}

interface JestReport {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
}

/** Runs one project of the Jest configuration and counts its tests. */
export async function runJest(
  project: string,
  { workers, environment }: { workers: number; environment?: Record<string, string> },
): Promise<TestCount> {
  const folder = mkdtempSync(path.join(tmpdir(), 'lumaro-jest-'));
  const reportFile = path.join(folder, 'report.json');
  const options = [
    path.resolve('node_modules/jest/bin/jest.js'),
    `--selectProjects=${project}`,
    `--maxWorkers=${workers}`,
    '--json',
    `--outputFile=${reportFile}`,
  ];
  const { succeeded, output } = await runCommand(process.execPath, options, { environment });
  try {
    const report: JestReport = JSON.parse(readFileSync(reportFile, 'utf8'));
    const broken = report.numFailedTests + report.numRuntimeErrorTestSuites;
    return {
      passed: report.numPassedTests,
      failed: succeeded ? broken : Math.max(1, broken),
      output: withoutReport(output),
    };
  } catch {
    return { passed: 0, failed: 1, output };
  } finally {
    rmSync(folder, { recursive: true, force: true });
  }
}

function withoutReport(output: string): string {
  return output
    .split('\n')
    .filter((line) => !line.startsWith('{"num') && !line.startsWith('Test results written to'))
    .join('\n');
}
