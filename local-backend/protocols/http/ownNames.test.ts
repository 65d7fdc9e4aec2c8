/*
 * Checks host names against `isThisMachine` twice each: once with local names alone, once with
 * those that this machine has in the network.
 */
import { hostname } from 'node:os';
import { isThisMachine } from './ownNames';

const name = hostname().toLowerCase();

it.each([
  ['localhost', true, true],
  ['[::1]:8080', true, true],
  [name, false, true],
  [`${name}.local:8080`, false, true],
  ['evil.example', false, false],
  ['localhost.evil.example', false, false],
  ['a b', false, false],
])('%s is this machine: %s, in the network: %s', (host, isLocal, isInNetwork) => {
  expect([isThisMachine(host, false), isThisMachine(host, true)]).toEqual([isLocal, isInNetwork]);
});
