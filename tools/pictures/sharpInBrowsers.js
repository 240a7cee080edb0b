/**
 * The bundler gives browsers the smallest file of a picture, which looks blurred on most screens. The pictures
 * therefore have a file "@3x.web" too; this plugin makes the browser build ask for it under a name it can serve.
 */
module.exports = asset =>
  asset.files.every(file => file.endsWith('@3x.web.png'))
    ? {...asset, name: `${asset.name}@3x`, scales: [1]}
    : asset;
