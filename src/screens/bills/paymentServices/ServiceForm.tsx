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
    first: Object.fromEntries(service.inputParameters.map(({id}) => [id, ''])),
    done: values => ask(() => previewService(service, values), onPriced),
  });
  return (
    <>
      <FormScreen
        subTitle={title}
        subTitleIcon={Icons.payment}
        form={form}
        other={{title: i18n('general.cancel'), onPress: onCancel}}
      >
        {service.inputParameters.map(input => (
          <CustomTextInput
            key={input.id}
            {...form.field(String(input.id))}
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
