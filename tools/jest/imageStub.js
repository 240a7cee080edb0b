// In React Native, requiring an image returns a numeric asset ID.
module.exports = 1;
