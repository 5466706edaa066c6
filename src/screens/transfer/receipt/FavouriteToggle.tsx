import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {LatestOnly} from '../../../core/LatestOnly';
import {loadFavouriteTransfers, type FavouriteTransferItem} from '../../../domain/transfers/favourites';
import type {TransferReceiptInfo} from '../../../domain/transfers/receiptInfo';
import {generateUniqueTransactionId} from '../../../domain/transfers/rules';
import {TransferUtils} from '../../../domain/transfers/TransferUtils';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {askForRemoval} from '../favourites/askForRemoval';
import {askForTitle} from './askForTitle';

interface FavouriteToggleProps {
  info: TransferReceiptInfo;
  /** Absent if they haven't been loaded yet. */
  favourites?: readonly FavouriteTransferItem[];
}

/** Saves the transfer, so that the customer can repeat it, or removes it from the saved ones. */
export const FavouriteToggle = ({info, favourites}: FavouriteToggleProps) => {
  const key = generateUniqueTransactionId(info.source, info.destination, info.amount);
  const find = (list?: readonly FavouriteTransferItem[]) => list?.find(({uniqueId}) => uniqueId === key);
  const [saved, setSaved] = useState<Pick<FavouriteTransferItem, 'id' | 'title'> | undefined>(() =>
    find(favourites),
  );
  const [questions] = useState(() => new LatestOnly());
  const reload = () => {
    const isLatest = questions.ask();
    return loadFavouriteTransfers().then(
      list => {
        if (isLatest()) setSaved(find(list));
      },
      () => undefined,
    );
  };
  const loadMissing = useEffectEvent(() => favourites ?? reload());
  useEffect(() => void loadMissing(), []);
  const press = () => {
    if (!saved) askForTitle({info, reload, onSaved: setSaved});
    else
      askForRemoval(saved.title, {
        act: () => TransferUtils.removeFavouriteTransfer(saved.id),
        reload,
        done: () => setSaved(undefined),
      });
  };
  return (
    <Touchable style={styles.row} onPress={press}>
      <Icon
        icon={saved ? Icons.favourite : Icons.unfavourite}
        size={22}
        color={saved ? CustomerColors.primary : Colors.textDark2}
      />
      <CustomText style={Typography.text}>
        {i18n(saved ? 'transfer.removeFavouriteTransfer' : 'transfer.favouriteTransfer')}
      </CustomText>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: Spacing.tight,
    minHeight: 44,
    paddingHorizontal: Spacing.edge,
  },
});
