/*
 * Draws one receipt on the screen and keeps a share component beside it that is given the same
 * receipt, so both work from the same facts. The share button in the top bar opens that component
 * through a ref, and the footer is left to the caller: a transfer that can be cancelled passes a
 * button, a card transaction passes none.
 */
import {useRef} from 'react';
import {ScrollView} from 'react-native';
import type {ScreenViewProps} from '../../components/frame/screenView/props';
import {ScreenView} from '../../components/frame/screenView/ScreenView';
import {Outcome} from '../../components/receipt/Outcome';
import type {Receipt} from '../../components/receipt/receipt';
import {ReceiptFacts} from '../../components/receipt/ReceiptFacts';
import {ReceiptShare} from '../../components/receipt/ReceiptShare';
import type {CustomShare} from '../../components/share/CustomShare';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';

interface ReportItemViewProps extends Pick<ScreenViewProps, 'footerButtons'> {
  item: Receipt;
}

/** Shows all facts of a report's entry and shares them with other apps. */
export const ReportItemView = ({item, footerButtons}: ReportItemViewProps) => {
  // Null until ReceiptShare has mounted, hence the optional call in the button. It is read at the
  // press, not while rendering.
  const share = useRef<CustomShare>(null);
  return (
    <>
      <ScreenView
        hasMargin={false}
        paddingHorizontal={0}
        subTitle={item.title}
        subTitleIcon={Icons.detail}
        topBarActionButtons={[
          {icon: Icons.share, tooltip: i18n('share.share'), onPress: () => share.current?.show()},
        ]}
        footerButtonsStyle="flat"
        footerButtons={footerButtons}
      >
        <ScrollView>
          <Outcome {...item} />
          <ReceiptFacts receipt={item} place="screen" />
        </ScrollView>
      </ScreenView>
      <ReceiptShare ref={share} receipt={item} />
    </>
  );
};
