/** Decrypts what a phone encrypts for the sandbox bank. The builds have the public key: "SERVER_PUBLIC_KEY". */
export const SANDBOX_SECRET_KEY = '9c09dae5adc2f0b339911290e419fe65cf1332c650b4dee58437dcb278797e7e';
