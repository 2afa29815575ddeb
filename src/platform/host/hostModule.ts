import { NativeModules } from 'react-native';

/** Modules of the new kind (TurboModules) give their constants by this call alone; older ones carry them as fields. */
interface ConstantsCall {
  getConstants?(): object | null;
}

/** A module of the host application, or undefined where the host doesn't carry it. */
export const optionalHostModule = <Module extends object>(name: string): Module | undefined => {
  const found: (Module & ConstantsCall) | undefined = NativeModules[name];
  const constants = found?.getConstants?.();
  // A copy would lack the methods: on a new module they appear only when they are asked for.
  return found && constants ? Object.create(found, Object.getOwnPropertyDescriptors(constants)) : found;
};

/** A module that every host carries. Its absence is a mistake in the host's build, so it is named at once. */
export const hostModule = <Module extends object>(name: string): Module => {
  const found = optionalHostModule<Module>(name);
  if (!found) throw new Error(`The host application carries no module "${name}".`);
  return found;
};
