import { delay } from 'es-toolkit/promise/delay';

type NetInfo = typeof import('@react-native-community/netinfo');

let service: NetInfo | undefined;

/** Loading the package fails where the host has left its native half out. */
const loadService = () => {
  if (!service) {
    service = require('@react-native-community/netinfo') as NetInfo;
    // Whether the device has a network is enough. On iOS the package would go on calling a stranger's server.
    service.configure({ reachabilityShouldRun: () => false });
  }
  return service;
};

/** Android's half is loaded by the first question, and answers it before it has looked. */
const FIRST_LOOK = 300;

/** Asks the device now. Only a plain no counts: when nobody can say, a request may still get through. */
export const isOffline = async (): Promise<boolean> => {
  try {
    const { refresh } = loadService();
    let network = await refresh();
    if (network.type === 'unknown') {
      await delay(FIRST_LOOK);
      network = await refresh();
    }
    return network.type !== 'unknown' && network.isConnected === false;
  } catch {
    return false;
  }
};
