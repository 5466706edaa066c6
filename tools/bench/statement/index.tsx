import {registerRootComponent} from 'expo';
import {StyleSheet, View} from 'react-native';
import {loadFonts} from '../../../src/app/fonts';
import {CustomList} from '../../../src/components/lists/CustomList';
import {CustomText} from '../../../src/components/basics/CustomText';
import {Icon} from '../../../src/components/basics/Icon';
import {Colors} from '../../../src/theme/Colors';
import {Icons} from '../../../src/theme/Icons';
import {formatAmountWithCurrency} from '../../../src/util/amounts';

const ROW_HEIGHT = 64;

const movements = Array.from({length: 5000}, (_, index) => ({
  id: String(index),
  title: `Transfer ${index + 1}`,
  amount: ((index * 7919) % 90_000_000) + 10_000,
  incoming: index % 3 === 0,
}));

type Movement = (typeof movements)[number];

const renderMovement = ({item}: {item: Movement}) => (
  <View style={styles.row}>
    <Icon
      icon={item.incoming ? Icons.incoming : Icons.outgoing}
      size={24}
      color={item.incoming ? Colors.addText : Colors.failedTextColor}
    />
    <CustomText style={styles.title}>{item.title}</CustomText>
    <CustomText number>{formatAmountWithCurrency(item.amount, 'IRR')}</CustomText>
  </View>
);

/** A long statement in the app's own list. */
const Statement = () => (
  <CustomList
    data={movements}
    loading={false}
    itemHeight={ROW_HEIGHT}
    keyExtractor={({id}: Movement) => id}
    renderItem={renderMovement}
  />
);

const styles = StyleSheet.create({
  row: {height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15},
  title: {flex: 1, marginHorizontal: 10},
});

void loadFonts().then(() => registerRootComponent(Statement));
