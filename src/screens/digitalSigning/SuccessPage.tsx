import {Animation} from '../../components/basics/Animation';
import {MessagePage} from './MessagePage';

export const SuccessPage = (texts: {title?: string; message: string}) => (
  <MessagePage {...texts} picture={<Animation source="success" playAfter={0} />} />
);
