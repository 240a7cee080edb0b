/**
 * Metro asset plugin. On the web, Metro picks an image's lowest density, which looks blurred on most screens. Each image
 * therefore also has an "@3x.web" file, and this plugin makes the web build request it under a name that can be served.
 */
module.exports = asset =>
  asset.files.every(file => file.endsWith('@3x.web.png'))
    ? {...asset, name: `${asset.name}@3x`, scales: [1]}
    : asset;
