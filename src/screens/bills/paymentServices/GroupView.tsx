/*
 * Lets the customer pick a service from a group, or goes straight to the form of a single one. A
 * service with inputs gets its form in place of the list; one without is previewed at once and
 * handed to onPriced.
 */
import {useState} from 'react';
import {ScrollView} from 'react-native';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {useInquiry} from '../../../core/useInquiry';
import type {PaymentServiceGroup, PaymentServiceItem} from '../../../server/services/paymentServices';
import {Colors} from '../../../theme/Colors';
import {previewService, type PricedService} from './previewService';
import {RowItem} from './RowItem';
import {ServiceForm} from './ServiceForm';
import {titleOf} from './titles';

interface GroupViewProps {
  item: PaymentServiceGroup | PaymentServiceItem;
  onPriced: (service: PricedService) => void;
  onCancel: () => void;
}

export const GroupView = ({item, onPriced, onCancel}: GroupViewProps) => {
  // Only a group has payments, which is how the two types are told apart. A lone service becomes a
  // list of one.
  const services = 'payments' in item ? item.payments : [item];
  // The choice is made for the customer when there is just one service, so no list of one row is
  // shown.
  const [chosen, setChosen] = useState(services.length === 1 ? services[0] : undefined);
  const {isAsking, ask} = useInquiry();
  const choose = (service: PaymentServiceItem) =>
    service.inputParameters.length > 0 ? setChosen(service) : ask(() => previewService(service), onPriced);

  if (chosen) {
    // A service opened by itself is the item, and its title would otherwise be said twice. One
    // from a group is named after both.
    const title = chosen === item ? titleOf(item) : `${titleOf(item)} ${titleOf(chosen)}`;
    return <ServiceForm service={chosen} title={title} onPriced={onPriced} onCancel={onCancel} />;
  }
  return (
    <>
      <ScreenView hasMargin={false} paddingHorizontal={0} contentBackgroundColor={Colors.grayBackGround}>
        <ScrollView>
          {services.map((service, index) => (
            <RowItem key={index} title={titleOf(service)} onPress={() => choose(service)} />
          ))}
        </ScrollView>
      </ScreenView>
      <ScreenLoader loading={isAsking} />
    </>
  );
};
