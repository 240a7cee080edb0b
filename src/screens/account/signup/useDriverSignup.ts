/*
 * Prepares the driver application: it turns the page's teams, tags and transport types into
 * options, and checks the entries before they are sent. The entries live in `useSignupForm`;
 * `submit` stops at the first problem and otherwise sends them through `run`.
 */
import {Actions} from '@/actions/actions';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {showError} from '@/utils/feedback/messages';
import {driverFields} from './fields';
import {useSignupForm, type SignupProps} from './useSignupForm';

export function useDriverSignup({page, run}: SignupProps) {
  const form = useSignupForm(driverFields, page.driver_registration_documents ?? []);
  const types = [
    {value: '1', label: Strings.EMPLOYEE},
    {value: '2', label: Strings.FREELANCER},
  ];
  // A team or transport type without an id is identified by its name or its position.
  const teams = (page.teams ?? []).map(({id, name}) => ({value: String(id ?? name), label: name ?? ''}));
  // Positions count from 1, so a first entry without an id gets the value '1'.
  const transportTypes = (page.transport_types ?? []).map(({id, image}, i) => ({
    value: String(id ?? i + 1),
    image,
  }));
  const tags = (page.tags ?? []).map(({id, name}) => ({value: String(id), label: name ?? ''}));

  function submit() {
    // Uploads are stored by position, so `i` must be the index in the same document list.
    const missing = form.documents.find(
      (document, i) => isSet(document.is_required) && form.uploads[i] === undefined,
    );
    if (missing) return showError(`${Strings.PLEASE_UPLOAD} ${missing.name || missing.primary?.name || ''}`);
    // These two are validated only if the page offers options for them, as nobody could fill them
    // in otherwise.
    const {driverTeam, driverTransportType, ...always} = form.values;
    const isValid = form.validate({
      ...always,
      ...(teams.length ? {driverTeam} : {}),
      ...(transportTypes.length ? {driverTransportType} : {}),
    });
    if (isValid) run(() => form.send(Actions.driverRegisteration));
  }

  return {form, types, teams, tags, transportTypes, submit};
}
