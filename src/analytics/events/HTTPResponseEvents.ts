/*
 * Reports HTTP responses, successful or failed, as one message that differs in its status type.
 */
import { harmless } from '@/analytics/harmless';
import { HTTPStatusType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import { lookUp, type Text } from './values';
import { EndpointNameEnum } from './valueTables';

/**
 * The outer call fixes the status type when the module loads; the inner one runs per response. The
 * caller chooses the logger: `status` is passed on and doesn't decide between success and error.
 */
const logResponse =
  (httpStatusType: HTTPStatusType) =>
  (
    serviceName: Text,
    endpointName: Text,
    status: number | undefined,
    url: Text,
    method: Text,
    responseTimeMs: number,
    trackingId: Text,
  ) =>
    sendMiniEvent('hotel', 'HTTPResponse', {
      httpStatusType,
      serviceName,
      endpointName: lookUp(EndpointNameEnum, endpointName),
      trackingId,
      response: { url, status, method, responseTimeMs },
    });

export const HTTPResponseEvents = harmless({
  logHTTPResponseSuccessful: logResponse(HTTPStatusType.HTTP_RESPONSE_SUCCESSFUL),
  logHTTPResponseError: logResponse(HTTPStatusType.HTTP_RESPONSE_ERROR),
});
