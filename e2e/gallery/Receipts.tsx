/*
 * Shows three share controls, four pie charts and two loaders on one page. Each share control is
 * opened by its own button through its own ref, and gets a different set of content: picture and
 * text, picture alone, or text alone. The content is passed as functions, so it is up to the
 * control when the receipt or the text is made.
 */
import {useRef} from 'react';
import {Image, View} from 'react-native';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomShare} from '../../src/components/share/CustomShare';
import {CustomText} from '../../src/components/basics/CustomText';
import {DashView} from '../../src/components/basics/DashView';
import {GiftCardLoader} from '../../src/components/basics/GiftCardLoader';
import {PieChart} from '../../src/components/basics/chart/PieChart';
import {i18n} from '../../src/i18n/i18n';
import {bankLogos} from '../../src/theme/bankLogos';
import {Colors} from '../../src/theme/Colors';

/**
 * The content of the shared picture. `as const` keeps the three names as literal types, so
 * `general.${name}` stays a union of exact text keys and does not widen to any string.
 */
const Receipt = () => (
  <View style={{padding: 20}}>
    <Image source={bankLogos.withoutText.small.narvan} style={{width: 70, height: 70}} />
    <CustomText fontWeight="bold">{i18n('giftCard.issueNewGiftCardReceipt')}</CustomText>
    {(['amount', 'number', 'note'] as const).map(name => (
      <View key={name} style={{flexDirection: 'row', alignItems: 'center'}}>
        <CustomText>{i18n(`general.${name}`)}</CustomText>
        <DashView />
        <CustomText fontWeight="bold">1,250,000</CustomText>
      </View>
    ))}
  </View>
);
const picture = () => <Receipt />;
/**
 * Looks the label up at each call, so it follows the texts loaded by then. The first control takes
 * this function twice, for the text alone and for the text that goes with the picture.
 */
const text = () => `${i18n('general.amount')}: 1,250,000`;

export const Receipts = () => {
  const both = useRef<CustomShare>(null);
  const pictureOnly = useRef<CustomShare>(null);
  const textOnly = useRef<CustomShare>(null);
  // The series cover different cases. Parts of 3, 2 and 1 make a half, a third and a sixth of the
  // pie, and 7 and 3 make 70 and 30 percent. One part alone fills the whole circle. The last
  // series adds up to 0, where dividing a part by the sum would give NaN.
  return (
    <View style={{gap: 12}}>
      <CustomShare ref={both} imageContent={picture} textContent={text} imageTextContent={text} />
      <CustomShare ref={pictureOnly} imageContent={picture} />
      <CustomShare ref={textOnly} textContent={text} />
      <CustomButton title="Share receipt" onPress={() => both.current?.show()} />
      <CustomButton title="Share picture" onPress={() => pictureOnly.current?.show()} />
      <CustomButton title="Share text" onPress={() => textOnly.current?.show()} />
      <View style={{flexDirection: 'row', gap: 12, alignItems: 'center'}}>
        <PieChart series={[3, 2, 1]} sliceColor={['#1291c4', '#dea414', '#f52587']} radius={90} />
        <PieChart
          series={[7, 3]}
          sliceColor={['#40DD88', '#FF6B85']}
          radius={90}
          doughnut
          coverRadius={0.75}
        />
        <PieChart series={[1]} sliceColor={[Colors.lightGray]} radius={50} doughnut />
        <PieChart series={[0, 0]} sliceColor={['#40DD88', '#FF6B85']} radius={50} doughnut />
      </View>
      <View style={{flexDirection: 'row', gap: 12, alignItems: 'center'}}>
        <GiftCardLoader loading width={100} height={50} />
        <GiftCardLoader loading />
      </View>
    </View>
  );
};
