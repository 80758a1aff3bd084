// Expo's transformer writes a getter for every export, in case its value changes: a tenth of a browser's first file.
const worker = require(require('expo/metro-config').unstable_transformerPath);

/** A variable may change, and a list of names may pass on other modules, which are to be evaluated only when used. */
const needsGetters = /\bexport\s*(let\b|var\b|\{|\*)/;

module.exports = {
  ...worker,
  transform(config, root, file, source, options) {
    const isPlain = options.platform === 'web' && !needsGetters.test(source.toString());
    const customTransformOptions = { ...options.customTransformOptions, ...(isPlain && { liveBindings: 'false' }) };
    return worker.transform(config, root, file, source, { ...options, customTransformOptions });
  },
};
