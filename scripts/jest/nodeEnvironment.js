require('./endWorkersAtOnce');

module.exports = require('jest-environment-node').TestEnvironment;
