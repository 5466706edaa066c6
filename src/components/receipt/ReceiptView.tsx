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
  /** What the customer came for, above the facts; on the screen alone. */
  highlight?: ReactNode;
  /** Below the facts, on the screen alone. */
  children?: ReactNode;
  /** Always in sight, above "Close". */
  foot?: ReactNode;
  /** Leads back to where the customer began. */
  onClose: () => void;
}

/** The proof of a payment: what has become of it, its facts, and sharing them as a picture or a text. */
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
