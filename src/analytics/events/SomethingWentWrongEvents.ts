/*
 * Reports an error shown or met in the hotel flow as one SomethingWentWrong event, with its source
 * translated through ErrorSourceTypeEnum.
 */
import { harmless } from '@/analytics/harmless';
import { sendMiniEvent } from './sendMiniEvent';
import type { Text } from './values';
import { ErrorSourceTypeEnum } from './valueTables';

/**
 * Structural typing lets a wider object, such as a caught error, pass as this type, so
 * describeException must copy the fields by name.
 */
interface ExceptionInfo {
  type?: string;
  message?: string;
  traceback?: string;
}

/** Only these: the failure of a request also carries its headers and keys. */
const describeException = ({ type, message, traceback }: ExceptionInfo) => ({ type, message, traceback });

export const SomethingWentWrongEvents = harmless({
  logSomethingWentWrong: (
    position: Text,
    errorMessage: Text,
    errorSource: keyof typeof ErrorSourceTypeEnum,
    exception?: ExceptionInfo,
  ) =>
    sendMiniEvent('hotel', 'SomethingWentWrong', {
      position,
      errorMessage,
      errorSourceType: ErrorSourceTypeEnum[errorSource],
      exceptionInfo: exception && describeException(exception),
    }),
});
