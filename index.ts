import 'build/entry';
