import {lockedDocument} from './lockedDocument';
import type {ForeignPageComponent} from './types';

export const ForeignPage: ForeignPageComponent = ({title, backgroundColor, onDrawn, ...page}) => (
  <iframe
    title={title}
    srcDoc={lockedDocument(page)}
    sandbox=""
    onLoad={onDrawn}
    style={{flex: 1, width: '100%', border: 0, backgroundColor}}
  />
);
