// A worker whose work is done would tidy its memory for so long that the run takes it for stuck.
if (process.send) process.once('exit', () => process.exit());
