/*
 * Loads the services and groups that can be paid and lists them as rows. A tap either opens the
 * item through onOpen, or, for a service that asks for nothing, fetches its preview here and
 * passes it to onPriced. While that preview is being asked for, ScreenLoader covers the wait; the
 * first load has its own loader in place of the list.
 */
import {ScrollView, StyleSheet, View} from 'react-native';
import {ErrorMessage} from '../../../components/basics/ErrorMessage';
import {Loader} from '../../../components/basics/Loader';
import {ScreenLoader} from '../../../components/frame/ScreenLoader';
import {ScreenView} from '../../../components/frame/screenView/ScreenView';
import {useInquiry} from '../../../core/useInquiry';
import {useLoaded} from '../../../core/useLoaded';
import {i18n} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {PaymentServiceGroup, PaymentServiceItem} from '../../../server/services/paymentServices';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {separateNumberWithCommas} from '../../../util/amounts';
import {previewService, type PricedService} from './previewService';
import {readServices} from './readServices';
import {RowItem} from './RowItem';
import {titleOf} from './titles';
import {requireAnswer} from '../../../server/errors';

interface CatalogueProps {
  /** A group, or a service that asks for something. */
  onOpen: (item: PaymentServiceGroup | PaymentServiceItem) => void;
  /**
   * Gets a service whose preview has been fetched already, so the price can be shown at once.
   */
  onPriced: (service: PricedService) => void;
}

/**
 * Stands outside the component, so that useLoaded is given the same function at each render.
 */
const loadServices = async () =>
  requireAnswer(readServices((await Services.getPaymentServices(undefined)).data));

/** All the services, then their groups. */
export const Catalogue = ({onOpen, onPriced}: CatalogueProps) => {
  const {data, error, load} = useLoaded(loadServices);
  const {isAsking, ask} = useInquiry();

  // A service with inputs can't be previewed before they are filled in, so it is opened like a
  // group. One with an empty list of inputs has nothing to wait for.
  const choose = (service: PaymentServiceItem) =>
    service.inputParameters.length > 0 ? onOpen(service) : ask(() => previewService(service), onPriced);
  const {payments = [], serviceGroups = []} = data ?? {};
  // Without data both lists fall back to empty ones, so a failed first load counts as empty too.
  // The error then decides between a message with a retry and the plain one that there is nothing.
  const isEmpty = payments.length + serviceGroups.length === 0;

  return (
    <>
      <ScreenView hasMargin={false} paddingHorizontal={0} contentBackgroundColor={Colors.grayBackGround}>
        {!data && error === undefined ? (
          <View style={styles.wait}>
            <Loader loading />
          </View>
        ) : isEmpty ? (
          <ErrorMessage
            image={Images.emptyLists.billListEmpty}
            {...(error === undefined
              ? {message: i18n('thirdPartyPayments.noData')}
              : {error, onTrayAgainPress: load})}
            style={styles.message}
          />
        ) : (
          <ScrollView>
            {payments.map((service, index) => (
              <RowItem
                key={index}
                title={separateNumberWithCommas(titleOf(service))}
                onPress={() => choose(service)}
              />
            ))}
            {serviceGroups.map((group, index) => (
              <RowItem key={`group ${index}`} title={titleOf(group)} onPress={() => onOpen(group)} />
            ))}
          </ScrollView>
        )}
      </ScreenView>
      <ScreenLoader loading={isAsking} />
    </>
  );
};

const styles = StyleSheet.create({message: {flex: 1}, wait: {flex: 1, justifyContent: 'center'}});
