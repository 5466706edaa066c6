/*
 * Asks for the inputs of a service and sends them off for a preview. The form keeps the typed
 * values by the place of the input; on submission they are paired with the ids that previewService
 * takes. A preview that succeeds goes to onPriced, and one that fails turns on the marking of the
 * fields.
 */
import {useState} from 'react';
import {missingFault} from '../../../components/forms/fieldFaults';
import {FormScreen} from '../../../components/forms/FormScreen';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {useForm} from '../../../core/Form';
import {useInquiry} from '../../../core/useInquiry';
import {i18n} from '../../../i18n/i18n';
import type {PaymentServiceItem} from '../../../server/services/paymentServices';
import {Icons} from '../../../theme/Icons';
import {previewService, type PricedService} from './previewService';
import {titleOf} from './titles';

interface ServiceFormProps {
  service: PaymentServiceItem;
  title: string;
  onPriced: (service: PricedService) => void;
  onCancel: () => void;
}

/** What the organisation wants to know. Only it can tell what is missing: an empty field is marked once it has refused. */
export const ServiceForm = ({service, title, onPriced, onCancel}: ServiceFormProps) => {
  const {isAsking, ask} = useInquiry();
  // Stays true after the first failure. The marks still follow the typing, as faultAt looks at the
  // current value.
  const [isRefused, setRefused] = useState(false);
  const form = useForm<Record<string, string>>({
    // By their places: the bank may give several inputs one id, and gets the last of them.
    first: Object.fromEntries(service.inputParameters.map((_input, place) => [place, ''])),
    done: typed => {
      // Leads from places back to ids: with the inputs number and term, '981' typed at 0 and
      // nothing at 1 become number '981' and term ''. Empty inputs are sent too, for the
      // organisation to judge.
      const values = service.inputParameters.map(({id}, place) => [id, typed[place] ?? ''] as const);
      const preview = () =>
        previewService(service, Object.fromEntries(values)).catch((error: unknown) => {
          // The error is thrown on after this, because ask has to learn of the failure as well.
          setRefused(true);
          throw error;
        });
      return ask(preview, onPriced);
    },
  });
  const faultAt = (place: number) => (isRefused ? missingFault(form.state.values[place]) : undefined);
  return (
    <>
      <FormScreen
        leadsOn
        subTitle={title}
        subTitleIcon={Icons.payment}
        form={form}
        other={{title: i18n('general.cancel'), onPress: onCancel}}
      >
        {service.inputParameters.map((input, place) => (
          <CustomTextInput
            key={place}
            {...form.field(String(place))}
            error={faultAt(place)}
            displayError={isRefused}
            placeholder={titleOf(input)}
            required
            keyboardType="numeric"
            returnKeyType="done"
            maxLength={input.maxValueLength}
          />
        ))}
      </FormScreen>
      <ScreenLoader loading={isAsking} />
    </>
  );
};
