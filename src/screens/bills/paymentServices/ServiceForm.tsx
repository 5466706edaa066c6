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

/** What the organisation wants to know. Only it can tell whether that is right. */
export const ServiceForm = ({service, title, onPriced, onCancel}: ServiceFormProps) => {
  const {isAsking, ask} = useInquiry();
  const form = useForm<Record<string, string>>({
    // By their places: the bank may give several inputs one id, and gets the last of them.
    first: Object.fromEntries(service.inputParameters.map((_input, place) => [place, ''])),
    done: typed => {
      const values = service.inputParameters.map(({id}, place) => [id, typed[place] ?? ''] as const);
      return ask(() => previewService(service, Object.fromEntries(values)), onPriced);
    },
  });
  return (
    <>
      <FormScreen
        subTitle={title}
        subTitleIcon={Icons.payment}
        form={form}
        other={{title: i18n('general.cancel'), onPress: onCancel}}
      >
        {service.inputParameters.map((input, place) => (
          <CustomTextInput
            key={place}
            {...form.field(String(place))}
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
