// What a picture is to React Native: a number.
module.exports = 1;
