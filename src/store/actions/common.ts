/*
 * Builds the records that don't belong to a single feature: configuration, search and query
 * parameters, forms, the chosen rate, the redirect and several flags. The creators keep no state
 * and dispatch nothing. Objects are put into the record by reference, so a caller that changes one
 * afterwards changes the record too.
 */
import {
  APP_STATE_UPDATE,
  CONFIG_SET,
  DAYVIEW_CHEAPESTOFFER_RATEID_CLEAR,
  DISABLE_PRECHECK_FLAG_SET,
  FORM_CLEAR,
  FORM_CONFIG_OPTIONS_SAVE,
  FORM_FIELD_CLEAR,
  FORM_OPTIONS_SAVE,
  FORM_OVERRIDE,
  FORM_SAVE,
  GATEWAY_SERVED_BY_SET,
  GO_TO_SITE,
  HAS_COUPON_SET,
  QUERY_PARAMETERS_SET,
  REDIRECT_STORE,
  ROOM_RATE_SELECT,
  SEARCH_ID_SET,
  SEARCH_PARAMETERS_SET,
  USER_IP_SET,
} from '../actionTypes';
import type { RateItem } from '../model/prices';
import type { SearchParameters } from '../model/search';
import type { AppState } from '../slices/appState';
import type { ConfigState } from '../slices/config';
import type { FormState, FormValues } from '../slices/form';
import type { FormConfigOptionsState } from '../slices/formConfigOptions';
import type { FormOptionsState } from '../slices/formOptions';
import type { QueryParameters } from '../slices/queryParameters';
import type { Redirect } from '../slices/redirect';

export const setConfig = (config: ConfigState) => ({ type: CONFIG_SET, config });

/** A check-in that has passed is corrected in the very record given, when the action is dispatched. */
export const setQueryParameters = (params: QueryParameters) => ({ type: QUERY_PARAMETERS_SET, params });

export const setSearchParameters = (params: SearchParameters) => ({ type: SEARCH_PARAMETERS_SET, params });

/**
 * `undefined` is allowed and the key stays in the record, so an id can be taken back without a
 * clearing type.
 */
export const setSearchId = (searchId: string | undefined) => ({ type: SEARCH_ID_SET, searchId });

export const setUserIp = (userIp: string | undefined) => ({ type: USER_IP_SET, userIp });

export const setGatewayServedBy = (host: string | null | undefined) => ({
  type: GATEWAY_SERVED_BY_SET,
  host,
});

/**
 * A rate is identified by all three ids together, and they go out in one record so that they can't
 * be out of step.
 */
export const chooseRoomRate = (partnerId: string, roomId: string, rateId: string) => ({
  type: ROOM_RATE_SELECT,
  partnerId,
  roomId,
  rateId,
});

export const storeRedirect = (redirect: Redirect) => ({ type: REDIRECT_STORE, redirect });

/** Changes no slice: the action tracker reports that the traveller leaves for the partner. */
export const goToSite = (partnerName: string, rateItem: RateItem) => ({
  type: GO_TO_SITE,
  partnerName,
  rateItem,
});
/**
 * Derived from the creator, so a field added there appears here by itself. Its `type` is the
 * literal 'GO_TO_SITE', which lets a comparison narrow a union of actions.
 */
export type GoToSiteAction = ReturnType<typeof goToSite>;

/**
 * The form's name becomes the key: `saveForm('guest', values)` gives `form: { guest: values }`,
 * with no other form in the record.
 */
export const saveForm = (formName: string, values: FormValues) => ({
  type: FORM_SAVE,
  form: { [formName]: values },
});

export const clearForm = (formName: string) => ({ type: FORM_CLEAR, form: { [formName]: {} } });

/** Takes the current `form` slice, since the reducer replaces whole forms. */
export const clearFormField = (formName: string, fieldName: string, forms: FormState) => ({
  type: FORM_FIELD_CLEAR,
  form: { ...forms, [formName]: { ...forms[formName], [fieldName]: '' } },
});

/**
 * Takes the forms as a whole record, where `saveForm` takes one name and its values.
 */
export const overrideForm = (forms: FormState) => ({ type: FORM_OVERRIDE, forms });

export const saveFormOptions = (formOptions: FormOptionsState) => ({ type: FORM_OPTIONS_SAVE, formOptions });

export const saveFormConfigOptions = (formConfigOptions: FormConfigOptionsState) => ({
  type: FORM_CONFIG_OPTIONS_SAVE,
  formConfigOptions,
});

export const updateAppState = (appState: AppState) => ({ type: APP_STATE_UPDATE, appState });

export const setHasCoupon = (hasCoupon: boolean) => ({ type: HAS_COUPON_SET, hasCoupon });

export const setDisablePrecheckFlag = (disablePrecheck: boolean) => ({
  type: DISABLE_PRECHECK_FLAG_SET,
  disablePrecheck,
});

/**
 * Has no counterpart here that sets the id; the record carries a type alone.
 */
export const clearDayViewCheapestOfferRateId = () => ({ type: DAYVIEW_CHEAPESTOFFER_RATEID_CLEAR });
