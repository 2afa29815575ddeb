/*
 * Reports HTTP traffic to analytics and hands replies and failures on as the same objects. The
 * request side is made for one service and endpoint and writes both, with the time, onto the
 * request. The response side reads them back from the config of the reply or failure, so it needs
 * no names of its own. A request must therefore pass the first before its reply reaches the
 * second, or the reply is reported with a time of 0.
 */
import { HTTPRequestEvents } from '@/analytics/events/HTTPRequestEvents';
import { HTTPResponseEvents } from '@/analytics/events/HTTPResponseEvents';
import {
  ActionNames,
  EventDetails,
  EventSeverity,
  logNewRelicErrorEvents,
  logNewRelicEvents,
  ScreenNames,
} from '@/analytics/monitoring';
import { sessionId } from '@/analytics/tracker/sessionId';
import { logBackgroundEvent } from '@/platform/analyticsBridge';
import { describeFailure } from '@/platform/describeFailure';
import type { HttpFailure, RequestDescription, RequestInterceptor, ResponseInterceptor } from './http';

// Requests and replies are reported three ways, always in this order: background, mini and monitoring event.

const SCREEN = ScreenNames.HTTP_INTERCEPTOR;
const COMPONENT = 'monitoring';

const createRequestBody = (url: string | undefined, service: string, endpoint: string) => ({
  ServiceName: service,
  EndpointName: endpoint,
  RequestUrl: url,
  trackingId: sessionId,
});

const logRequest = (url: string | undefined, service: string, endpoint: string) => {
  logBackgroundEvent('HTTPRequestSuccessful', createRequestBody(url, service, endpoint));
  HTTPRequestEvents.logHTTPRequestSuccessful(service, endpoint, url, sessionId);
  logNewRelicEvents(SCREEN, COMPONENT, ActionNames.REQUEST_HANDLER, EventDetails.HTTP_REQUEST_SUCCESSFUL, {
    service,
    endpoint,
    configUrl: url,
    sessionId,
  });
};

/**
 * No request exists at this point, so the URL is read from the failure and is undefined if that
 * has none.
 */
const logFailedRequest = ({ url, message, stack }: HttpFailure, service: string, endpoint: string) => {
  logBackgroundEvent('HTTPRequestError', createRequestBody(url, service, endpoint));
  HTTPRequestEvents.logHTTPRequestError(service, endpoint, url, sessionId);
  logNewRelicErrorEvents(
    SCREEN,
    COMPONENT,
    ActionNames.REQUEST_HANDLER,
    EventDetails.HTTP_REQUEST_ERROR,
    EventSeverity.ERROR,
    message,
    stack,
    { service, endpoint, errorUrl: url, sessionId },
  );
};

/** Also stamps the request, so that its reply can be named and timed. */
export const requestInterceptor =
  (service: string, endpoint: string): RequestInterceptor =>
  (request, failure) => {
    // A missing request means that preparing it failed. It is rejected even if no failure came
    // along, so the exchange can't go on; there is then nothing to report.
    if (!request) {
      if (failure) logFailedRequest(failure, service, endpoint);
      return Promise.reject(failure);
    }
    logRequest(request.url, service, endpoint);
    // A copy, so the object passed in stays unstamped. The three fields come after the spread and
    // replace what the request held under those names.
    return { ...request, service, endpoint, time: new Date() };
  };

/**
 * Milliseconds since the stamp: sent at 10:00:00.000 and answered at 10:00:00.250 gives 250. A
 * request without a stamp gives 0, so the reports still get a number.
 */
const responseTime = ({ time }: RequestDescription) => (time ? Date.now() - time.getTime() : 0);

const createResponseBody = (request: RequestDescription, status: number | undefined) => ({
  ServiceName: request.service,
  EndpointName: request.endpoint,
  ResponseCode: status,
  RequestUrl: request.url,
  RequestType: request.method,
  ResponseTimeInMs: responseTime(request),
  trackingId: sessionId,
});

const logReply = (request: RequestDescription, status: number) => {
  const { service, endpoint, url, method } = request;
  // Shared by the mini and monitoring events; createResponseBody takes its own reading for the
  // background event.
  const time = responseTime(request);
  logBackgroundEvent('HTTPResponseSuccessful', createResponseBody(request, status));
  HTTPResponseEvents.logHTTPResponseSuccessful(service, endpoint, status, url, method, time, sessionId);
  logNewRelicEvents(SCREEN, COMPONENT, ActionNames.RESPONSE_HANDLER, EventDetails.HTTP_RESPONSE_SUCCESSFUL, {
    service,
    endpoint,
    status,
    configUrl: url,
    method,
    time,
    sessionId,
  });
};

/**
 * The match is exact and at the very start: a page whose doctype is in small letters doesn't count
 * and is passed on whole.
 */
const isErrorPage = (data: unknown) => typeof data === 'string' && data.startsWith('<!DOCTYPE html>');

/**
 * A failure still holds its request, with the key, tokens and body. A refusal may repeat what was sent: a GET has no
 * body, but anything else may have brought a card or an e-mail address.
 */
const responseErrorOf = (failure: HttpFailure, { method }: RequestDescription) => {
  // The method is compared in small letters, so one that is missing or written GET is merely
  // described, too. Without a response there is nothing to quote.
  if (!failure.response || method !== 'get') return JSON.stringify(describeFailure(failure));
  const { data } = failure.response;
  // The data keeps its shape: a get refused with { error: 'Sold out' } reports that object, not a
  // text made from it.
  return isErrorPage(data) ? 'Filtered out HTML error' : data;
};

const logFailedResponse = (failure: HttpFailure, request: RequestDescription) => {
  const { service, endpoint, url, method } = request;
  // Undefined when no answer came, as after a timeout.
  const status = failure.response?.status;
  const time = responseTime(request);
  logBackgroundEvent('HTTPResponseError', {
    ...createResponseBody(request, status),
    ResponseError: responseErrorOf(failure, request),
  });
  HTTPResponseEvents.logHTTPResponseError(service, endpoint, status, url, method, time, sessionId);
  logNewRelicErrorEvents(
    SCREEN,
    COMPONENT,
    ActionNames.RESPONSE_HANDLER,
    EventDetails.HTTP_RESPONSE_ERROR,
    EventSeverity.ERROR,
    failure.message,
    failure.stack,
    { service, endpoint, status, errorUrl: url, method, time, sessionId },
  );
};

/**
 * A reply wins if both arguments are given, and it is returned directly rather than in a promise.
 */
export const responseInterceptor: ResponseInterceptor = (reply, failure) => {
  if (reply) {
    logReply(reply.config, reply.status);
    return reply;
  }
  // The request is known only through the failure's config. Without one nothing can be named or
  // timed, so nothing is reported, but the rejection still reaches the caller.
  if (failure?.config) logFailedResponse(failure, failure.config);
  return Promise.reject(failure);
};
