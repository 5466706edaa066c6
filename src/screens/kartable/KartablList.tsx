/*
 * Shows the requests as cards in a paged list, with a footer button for the quick filters and an
 * entry to the search form. The query in use is read from `pages`, which is observed: a choice in
 * the action list goes to `pages.ask` and comes back as a new render, so no copy of it is kept
 * here. Opening a request or the search form is left to the parent.
 */
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {ListCard} from '../../components/lists/ListCard';
import {ListScreen} from '../../components/lists/ListScreen';
import {showActions} from '../../components/overlays/ActionListModal';
import type {Pages} from '../../core/Pages';
import {i18n, textOfCode} from '../../i18n/i18n';
import type {KartablItem} from '../../server/services/kartabl';
import {useObservable} from '../../store/Observable';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {dateOf, Formats} from '../../util/dateFormats';
import {getFilterTitle, QUICK_FILTERS, type KartablQuery} from './filters';

interface KartablListProps {
  pages: Pages<KartablItem, KartablQuery>;
  /** The number of requests that the customer can act on, once it is known. */
  actionables?: number;
  onOpen: (item: KartablItem) => void;
  onSearch: () => void;
}

interface LineProps {
  icon: string;
  iconColor?: string;
  color: string;
  text: string;
  isBold?: boolean;
}

/**
 * `color` has to stand before `iconColor` in the pattern, because a default can only read names
 * that are destructured before it.
 */
const Line = ({icon, color, iconColor = color, text, isBold}: LineProps) => (
  <View style={styles.line}>
    <Icon icon={icon} size={18} color={iconColor} />
    <CustomText number fontWeight={isBold ? 'bold' : 'normal'} style={[styles.text, {color}]}>
      {text}
    </CustomText>
  </View>
);

const KartablCard = ({item, onPress}: {item: KartablItem; onPress: () => void}) => {
  const {kartablId, serviceName, status, creationDate, description, userViewed} = item;
  // A request without `userViewed` counts as unread. The status line and the date icon keep their
  // own colours either way.
  const ink = userViewed ? Colors.kartabl.itemRead : Colors.kartabl.itemUnread;
  // Parts without a text drop out before joining: number 12 with the service "Transfer" gives "12
  // - Transfer", and without a service text just "12", with no dash left over.
  const title = [kartablId, textOfCode('kartabl.serviceNames', serviceName, '')].filter(Boolean).join(' - ');
  const statusText = textOfCode('kartabl.status', status, '');
  const date = dateOf(creationDate, Formats.simpleDate);
  // Without a status the card gets no colour and no status line, as both are looked up by it.
  return (
    <ListCard color={status && Colors.kartabl.status[status]} onPress={onPress}>
      <Line isBold icon={Icons.kartabl.listTitle} color={ink} text={title} />
      {status && statusText && (
        <Line
          isBold
          icon={Icons.kartabl.status[status]}
          color={Colors.kartabl.status[status]}
          text={statusText}
        />
      )}
      <Line
        icon={Icons.kartabl.date}
        iconColor={Colors.receipt.dateIcon}
        color={ink}
        text={`${i18n('kartabl.creationDate')}: ${date}`}
      />
      <CustomText number style={[styles.text, {color: ink}]}>
        {`${i18n('kartabl.description')}: ${description || '-'}`}
      </CustomText>
    </ListCard>
  );
};

export const KartablList = ({pages, actionables = 0, onOpen, onSearch}: KartablListProps) => {
  // `search` is the query without the quick filter. Only this part goes to the list as its filter,
  // since the quick filter has its own button in the footer.
  const {
    query: {quick, ...search},
  } = useObservable(pages);
  // Stays the same function as long as `onOpen` does, so a new render for another reason doesn't
  // hand the list a new row renderer. A parent that passes a fresh `onOpen` each time would undo
  // this.
  const renderRow = useCallback(
    (item: KartablItem) => <KartablCard item={item} onPress={() => onOpen(item)} />,
    [onOpen],
  );
  // With 3 requests to act on, the button ends in " (3)". Under another quick filter, or while the
  // number is 0 or unknown, it shows the title alone.
  const count = quick === 'ACTIONABLES' && actionables > 0 ? ` (${actionables})` : '';
  const chooseQuickFilter = () =>
    showActions(
      QUICK_FILTERS.map(filter => ({
        text: getFilterTitle(filter),
        active: filter === quick,
        badgeCount: filter === 'ACTIONABLES' ? actionables : 0,
        onPress: () => pages.ask({quick: filter}),
      })),
    );
  return (
    <ListScreen
      subTitle={i18n('kartabl.kartablListSubTitle')}
      subTitleIcon={Icons.homeButtons.kartabl}
      onFilter={onSearch}
      filter={search}
      footerButtons={[{text: getFilterTitle(quick) + count, icon: Icons.upSmall, onPress: chooseQuickFilter}]}
      pages={pages}
      renderRow={renderRow}
      emptyText={i18n('kartabl.emptyMessage')}
    />
  );
};

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  text: {...Typography.row, flexShrink: 1},
});
