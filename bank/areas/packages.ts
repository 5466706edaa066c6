import {nothing, route} from '../route';

export const packageRoutes = [
  // The newest version of the app, as far as the played phone looks into it: whose it is, and who has signed it.
  route('open', 'get', 'packages/:name.apk', nothing, ({bank, request}) => ({
    name: request.params.name,
    signer: bank.packageSigner,
  })),
];
