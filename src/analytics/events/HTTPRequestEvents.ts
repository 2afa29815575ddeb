/*
 * Reports HTTP requests, successful or failed, as the same message with a different status type.
 */
import { harmless } from '@/analytics/harmless';
import { HTTPStatusType } from '@/analytics/schema/generated/enumerations/hotel';
import { sendMiniEvent } from './sendMiniEvent';
import { lookUp, type Text } from './values';
import { EndpointNameEnum } from './valueTables';

/**
 * Takes the status type first and returns the logger, so both loggers share one parameter list and
 * can't drift apart.
 */
const logRequest =
  (httpStatusType: HTTPStatusType) =>
  (serviceName: Text, endpointName: Text, requestUrl: Text, trackingId: Text) =>
    sendMiniEvent('hotel', 'HTTPRequest', {
      httpStatusType,
      serviceName,
      endpointName: lookUp(EndpointNameEnum, endpointName),
      requestUrl,
      trackingId,
    });

export const HTTPRequestEvents = harmless({
  logHTTPRequestSuccessful: logRequest(HTTPStatusType.HTTP_REQUEST_SUCCESSFUL),
  logHTTPRequestError: logRequest(HTTPStatusType.HTTP_REQUEST_ERROR),
});
