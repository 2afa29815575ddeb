import './src/app/bundleEntry';
