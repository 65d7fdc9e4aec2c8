import { hostname, networkInterfaces } from 'node:os';

const LOCAL_NAMES = ['localhost', '127.0.0.1', '[::1]'];

/**
 * Whether the host that a request asks for is this machine. Any other name is that of a web page
 * from elsewhere, made to lead here so that the page gets at what is only for this machine.
 */
export function isThisMachine(host: string | undefined, isInNetwork: boolean): boolean {
  const address = `http://${host ?? 'localhost'}`;
  if (!URL.canParse(address)) return false;
  const { hostname: name } = new URL(address);
  return LOCAL_NAMES.includes(name) || (isInNetwork && networkNames().includes(name));
}

function networkNames(): string[] {
  const name = hostname().toLowerCase();
  const addresses = Object.values(networkInterfaces())
    .flatMap((known) => known ?? [])
    .map(({ family, address }) => (family === 'IPv6' ? `[${address}]` : address));
  return [name, `${name}.local`, ...addresses];
}
