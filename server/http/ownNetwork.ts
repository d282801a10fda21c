import { BlockList, isIPv6 } from 'node:net';

const own = new BlockList();
for (const [address, prefix] of [
  ['10.0.0.0', 8],
  ['127.0.0.0', 8],
  ['169.254.0.0', 16],
  ['172.16.0.0', 12],
  ['192.168.0.0', 16],
] as const) {
  own.addSubnet(address, prefix);
}
own.addAddress('::1', 'ipv6');
own.addSubnet('fc00::', 7, 'ipv6');
own.addSubnet('fe80::', 10, 'ipv6');

/** Whether an address belongs to this machine or to the network around it. */
export const isNear = (address = ''): boolean => own.check(address, isIPv6(address) ? 'ipv6' : 'ipv4');
