import {useRef, type ReactNode} from 'react';
import {i18n} from '../../i18n/i18n';
import {Icons} from '../../theme/Icons';
import {Animation} from '../basics/Animation';
import type {CustomShare} from '../share/CustomShare';
import {Outcome} from './Outcome';
import type {Receipt} from './receipt';
import {ReceiptFacts} from './ReceiptFacts';
import {ReceiptFrame} from './ReceiptFrame';
import {ReceiptShare} from './ReceiptShare';

const ANIMATIONS: Partial<Record<Receipt['status'], 'success' | 'warning'>> = {
  done: 'success',
  repeated: 'warning',
};

interface ReceiptViewProps {
  receipt: Receipt;
  /** Drawn above the facts, only on the screen: what the customer needs most, such as a code. */
  highlight?: ReactNode;
  /** Drawn below the facts, only on the screen. */
  children?: ReactNode;
  /** Always visible, above "Close". */
  foot?: ReactNode;
  /** Returns to the screen where the payment began. */
  onClose: () => void;
}

/** The receipt of a payment: its result and its facts. It can be shared as a picture or a text. */
export const ReceiptView = ({receipt, highlight, children, foot, onClose}: ReceiptViewProps) => {
  const share = useRef<CustomShare>(null);
  const animation = ANIMATIONS[receipt.status];
  return (
    <>
      <ReceiptFrame
        onClose={onClose}
        foot={foot}
        topBarActionButtons={[
          {icon: Icons.share, tooltip: i18n('share.share'), onPress: () => share.current?.show()},
        ]}
      >
        {animation && <Animation source={animation} size={60} playAfter={500} />}
        <Outcome {...receipt} />
        {highlight}
        <ReceiptFacts receipt={receipt} place="screen" />
        {children}
      </ReceiptFrame>
      <ReceiptShare ref={share} receipt={receipt} />
    </>
  );
};
