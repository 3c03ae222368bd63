/*
 * Carries out the server requests for the address, the bank list and the documents. Each generator
 * gives its action to `worker` with a `send` that makes the API call from the action or the state.
 * Where the reply is kept, `store` turns it into the action that saves it. Home and workplace
 * lists come from the same API calls but are saved by different actions.
 */
import {isTextOf} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {
  getAddressId,
  getIsSkip,
  getRegisterAddressVerifyParams,
  getRegisterObjective,
  getUserID,
  RegisterActions,
} from '@/state/register';
import {worker} from '@/workflow/worker';
import {type Api, type Of, result, storeToken} from './workers';

const prompts = LocaleKeys.containers.register.address.error;

/** The text of a choice that was never made is no answer. */
const chosen = (text: string | undefined, prompt: LocaleKey) => (isTextOf(prompt, text) ? ' ' : text);

/** Tells where the customer lives and works, and what the account is for. */
export function* registerAddress(api: Api, action: Of<'registerAddress'>) {
  yield* worker(action, {
    send: state => {
      const {address} = getRegisterAddressVerifyParams(state);
      const {objective, sourceOfIncome, bankCode} = getRegisterObjective(state);
      // The address is spread first, so the keys below replace its own. A workplace province that
      // still reads as its prompt goes out as a single space, and a real name goes out unchanged.
      // The bank differs: its prompt becomes null.
      return api.registerAddress({
        ...address,
        postalCode: address.postal_code,
        is_skip: getIsSkip(state),
        user_id: getUserID(state),
        addressId: getAddressId(state),
        workplaceProvince: chosen(address.workplaceProvince, prompts.please_select_province),
        workplaceDistrict: chosen(address.workplaceDistrict, prompts.please_select_district),
        workplaceSubDistrict: chosen(address.workplaceSubDistrict, prompts.please_select_sub_district),
        objective: chosen(objective, prompts.please_select_purpose),
        sourceOfIncome: chosen(sourceOfIncome, prompts.please_select_source_of_income),
        bankCode: isTextOf(prompts.please_select_bank_other, bankCode) ? null : bankCode,
      });
    },
    // The id from the state is put over any in the reply, so the token is stored with the id that
    // was sent.
    store: (reply, state) => storeToken({...reply, user_id: getUserID(state)}),
    ...result,
  });
}

/**
 * Needs the province's id in the action. As in the other workers, `result` is spread last, so a
 * key in it would win over one of the same name written before it.
 */
export function* registerDistrictListRequest(api: Api, action: Of<'registerDistrictListRequest'>) {
  yield* worker(action, {
    send: () => api.registerDistrictRequest(action.province_id),
    store: reply => RegisterActions.registerDistrictListStore.from({districtList: reply.districts}),
    ...result,
  });
}

export function* registerSubDistrictRequest(api: Api, action: Of<'registerSubDistrictListRequest'>) {
  yield* worker(action, {
    send: () => api.registerSubDistrictDistrict(action.district_id),
    store: reply => RegisterActions.registerSubDistrictListStore.from({subDistrictList: reply.subdistricts}),
    ...result,
  });
}

/**
 * Makes the same call as for the home address but saves the reply as `districtCompanyList`, so
 * choosing a workplace province doesn't replace the home districts.
 */
export function* registerDistrictCompanyListRequest(api: Api, action: Of<'registerDistrictCompanyListRequest'>) {
  yield* worker(action, {
    send: () => api.registerDistrictRequest(action.province_company_id),
    store: reply => RegisterActions.registerDistrictCompanyListStore.from({districtCompanyList: reply.districts}),
    ...result,
  });
}

/**
 * The id is that of the workplace district, and the reply again goes to a list of its own, apart
 * from `subDistrictList`.
 */
export function* registerSubDistrictCompanyRequest(api: Api, action: Of<'registerSubDistrictCompanyListRequest'>) {
  yield* worker(action, {
    send: () => api.registerSubDistrictDistrict(action.district_company_id),
    store: reply =>
      RegisterActions.registerSubDistrictCompanyListStore.from({subDistrictCompanyList: reply.subdistricts}),
    ...result,
  });
}

/**
 * The reply goes to `from` without renaming, unlike the lists above, so its fields must already
 * have the names that the action expects.
 */
export function* registerBankListRequest(api: Api, action: Of<'registerBankListRequest'>) {
  yield* worker(action, {
    send: () => api.registerBank(),
    store: RegisterActions.registerBankListStore.from,
    ...result,
  });
}

/** Asks for the provinces anew. They come with the one-time password's acceptance, so nothing starts this. */
export function* getProvinceList(api: Api, action: Of<'registerProvinceListRequest'>) {
  yield* worker(action, {
    send: () => api.registerInquiryProvince(),
    store: reply => RegisterActions.registerProvinceListStore.from({provinceList: reply.provinces}),
    ...result,
  });
}

/** Records the customer's answer to one of the documents. */
export function* registerAcceptTermCondition(api: Api, action: Of<'registerAcceptTermCondition'>) {
  // There is no `store`, so this worker names nothing of the reply to keep. The answer is passed
  // on as it came: true or false for 'APP' and 'PROMPTPAY', 1 or 0 for 'USER'.
  yield* worker(action, {
    send: state => api.registerAcceptTermCondition(action.group_name, getUserID(state), action.is_accept),
    ...result,
  });
}

export function* registerAcceptTermConditionProductDevelopment(
  api: Api,
  action: Of<'registerAcceptTermConditionProductDevelopment'>,
) {
  // The user's id is taken from the state when the request is made, so the page needn't know it;
  // the two other values come from the action unchanged.
  yield* worker(action, {
    send: state =>
      api.registerAcceptTermConditionProductDevelopment(
        action.term_product_development,
        getUserID(state),
        action.is_accept,
      ),
    ...result,
  });
}
