// Jest takes a worker that needs half a second to end for one with a leak. Node needs about that
// long to finish its background work and take a large heap apart, so a worker that has nothing left
// but its pipes ends at once. One with a timer or a socket left stays, and is reported.
const hasOnlyPipes = () => process.getActiveResourcesInfo().every((kind) => kind === 'PipeWrap');

process.on('removeListener', (name) => {
  const isDismissed = process.send && name === 'message';
  if (isDismissed && hasOnlyPipes()) process.exit();
});
