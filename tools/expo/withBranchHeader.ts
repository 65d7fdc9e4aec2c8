import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

const CODE = '#import <React/RCTBridge.h>';

/**
 * Branch's package is in every build and may hide React Native's bridge from AppDelegate.swift. Its
 * own plugin shows it again, but needs a key, which builds without share links don't have.
 */
export const withBranchHeader: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (project) => {
      const { platformProjectRoot, projectName = '' } = project.modRequest;
      const file = path.join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
      const code = readFileSync(file, 'utf8');
      if (!code.includes(CODE)) writeFileSync(file, `${code}\n${CODE}\n`);
      return project;
    },
  ]);
