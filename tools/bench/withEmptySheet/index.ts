import '../../../src/app';
import {showModal} from '../../../src/core/overlays/show';

/** The app, with a button of the bench's own: it opens the least that a sheet can be. */
const button = document.createElement('button');
button.textContent = 'Empty sheet';
button.style.cssText = 'position: fixed; inset: auto 0 0 auto; opacity: 0.01';
button.onclick = () => showModal({title: 'Empty'});
document.body.append(button);
