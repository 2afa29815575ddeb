import { NativeModules } from 'react-native';

/** A module of the host application, or undefined where the host doesn't carry it. */
export const optionalHostModule = <Module extends object>(name: string): Module | undefined =>
  NativeModules[name] as Module | undefined;

/** A module that every host carries. Its absence is a mistake in the host's build, so it is named at once. */
export const hostModule = <Module extends object>(name: string): Module => {
  const found = optionalHostModule<Module>(name);
  if (!found) throw new Error(`The host application carries no module "${name}".`);
  return found;
};
