// Draws the pictures of src/Images/, and those of the sandbox bank: all of them, or those whose file begins with the name given.
import {render} from './render.mjs';
import {backgrounds} from './pictures/backgrounds.mjs';
import {bankLogos} from './pictures/bankLogos.mjs';
import {bottomTabs} from './pictures/bottomTabs.mjs';
import {customers} from './pictures/customers.mjs';
import {giftCards} from './pictures/giftCards.mjs';
import {illustrations} from './pictures/illustrations.mjs';
import {shortcuts} from './pictures/shortcuts.mjs';
import {thirdParty} from './pictures/thirdParty.mjs';

const [start = ''] = process.argv.slice(2);
const pictures = [backgrounds, bankLogos, bottomTabs, customers, giftCards, illustrations, shortcuts, thirdParty].flat();

await Promise.all(pictures.filter(({file}) => file.startsWith(start)).map(render));
